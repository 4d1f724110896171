import { memo, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import { CMSUtils } from '#/features/home/CMSUtils';
import type { CMSComponent } from '#/features/home/models/CMSComponent';
import type { CMSSlot } from '#/features/home/models/CMSPage';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { useTheme } from '#/theme/useTheme';
import { CmsBannerBlock } from './banners/CmsBannerBlock';
import { RotatingBannerCarousel } from './banners/RotatingBannerCarousel';
import { CmsComponentTypes as Types } from './CmsComponentTypes';
import { ProductCarouselRail } from './rail/ProductCarouselRail';
import { CmsCarouselLayout } from './sections/CmsCarouselLayout';
import { UspMessageStrip } from './strips/UspMessageStrip';
import type { SlotActions } from './useSlotActions';

interface Shared {
  verticalSlotIndex: number;
  actions: SlotActions;
  categoryName?: string;
  actionName?: string;
  isThemeSupport?: boolean;
  isDeptEnabledAmplience?: boolean;
  /** How high rotating banners are. */
  bannerHeight?: number;
}

interface BlockProps extends Shared {
  component: CMSComponent;
  isSocial: boolean;
  isLast: boolean;
}

/** The components of one slot. One of a kind that the app does not know is left out. */
export const CmsSlot = memo(function CmsSlot({ slot, ...shared }: Shared & { slot: CMSSlot }) {
  const isSocial = ConfigHelper.isSocialMedia(slot.slotId);
  return slot.components.map((component, place, { length }) => {
    const Block = blocks.get(component.type);
    const isLast = place === length - 1;
    const props = { ...shared, component, isSocial, isLast };
    // biome-ignore lint/suspicious/noArrayIndexKey: headless components have no id, and a slot keeps its order
    return Block && <Block key={place} {...props} />;
  });
});

function Rotating({ component, actions, isSocial: _, isLast: __, ...shared }: BlockProps) {
  const { layout } = useTheme();
  const isHeadless = shared.isDeptEnabledAmplience;
  const banners = useMemo(() => {
    const pictured = component.rotatingImagesData.filter(({ medias }) => medias.some(({ url }) => url));
    return isHeadless ? pictured : CMSUtils.getBannerArrayByTime(pictured);
  }, [component, isHeadless]);
  if (banners.length === 0) return null;
  return (
    <RotatingBannerCarousel
      {...shared}
      data={banners}
      componentTheme={layout.getComponentLayout({ name: component.layoutName })}
      hasVideoBannerItems={banners.some(({ bannerType }) => bannerType === 'VIDEO')}
      onPress={actions.onCategoryBannerPress}
      onViewVisible={actions.bannerViewed}
    />
  );
}

function Rail({ component, actions, verticalSlotIndex }: BlockProps) {
  const { products, title, link, rowDimension } = component;
  if (products.length === 0) return null;
  const seeAll = () => {
    actions.onCarouselPress(link.url);
    actions.trackTimerRail(title);
  };
  return (
    <ProductCarouselRail
      productListData={{ products, title, link }}
      rowDimension={rowDimension}
      index={verticalSlotIndex}
      timer={component}
      buttonRight={{ title: link.linkName, onPress: seeAll, evaluateButton: true }}
      onPress={actions.onProductPress}
      trackTimerRail={actions.trackTimerRail}
    />
  );
}

function SingleBanner({ component, actions, isSocial, isLast, ...shared }: BlockProps) {
  const { width } = useWindowDimensions();
  if (!component.medias[0]?.url) return null;
  return (
    <View
      style={shared.verticalSlotIndex > 0 && styles.belowAnother}
      {...AutomationUtils.testProps(`bBannerItem${shared.verticalSlotIndex}`)}
      accessible={false}
    >
      <CmsBannerBlock
        {...shared}
        cmsComponent={component}
        bannerWidth={width}
        bannerHeight={(width * 576) / 750}
        bannerStyle={!isLast && styles.aboveAnother}
        onPress={isSocial ? actions.onSocialMediaPress : actions.onCategoryBannerPress}
        onVisibleViewChange={actions.bannerViewed}
      />
    </View>
  );
}

function Carousel({ component, actions, isSocial, isLast: _, bannerHeight: __, ...shared }: BlockProps) {
  return (
    <View
      style={!component.title && styles.untitled}
      {...AutomationUtils.testProps('carouselLayoutCMS')}
      accessible={false}
    >
      <CmsCarouselLayout
        {...shared}
        component={component}
        layoutType={component.layoutName}
        layoutTheme={component.themeName}
        isSocialMediaComponent={isSocial}
        onCarouselPress={isSocial ? actions.onSocialMediaPress : actions.onCarouselPress}
        bannerViewed={actions.bannerViewed}
      />
    </View>
  );
}

const Messages = ({ component }: BlockProps) => (
  <UspMessageStrip data={component.messages} layoutType={component.layoutType} />
);

const blocks = new Map<string, (props: BlockProps) => React.ReactNode>([
  [Types.TVGRotatingImagesComponent, Rotating],
  [Types.TVGProductCarouselComponent, Rail],
  [Types.TVGSimpleResponsiveBannerComponent, SingleBanner],
  [Types.TVGCategoryCarousalComponent, Carousel],
  [Types.TVGTrendingCarouselComponent, Carousel],
  [Types.TVGCMSMessageCollectionComponent, Messages],
]);

const styles = StyleSheet.create({
  aboveAnother: { marginBottom: 24 },
  belowAnother: { marginTop: 24 },
  // A title brings its own distances.
  untitled: { marginVertical: 12 },
});
