import { StyleSheet, View } from 'react-native';
import type { CMSComponent } from '#/features/home/models/CMSComponent';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { useTheme } from '#/theme/useTheme';
import { bannersOf } from '../banners/bannersOf';
import type { BannerHost } from '../banners/CmsBannerBlock';
import { CmsSectionHeader } from './CmsSectionHeader';
import { CmsSingleImageLayout } from './CmsSingleImageLayout';
import { CmsTrendingCarousel } from './CmsTrendingCarousel';

interface Props extends Omit<BannerHost, 'onPress' | 'onVisibleViewChange'> {
  component: CMSComponent;
  /** The component's `layoutName` and `themeName`. */
  layoutType?: string;
  layoutTheme?: string;
  isSocialMediaComponent?: boolean;
  onCarouselPress?: (link?: string) => void;
  bannerViewed?: BannerHost['onVisibleViewChange'];
  isThemeSupport?: boolean;
  isDeptEnabledAmplience?: boolean;
  scrollEnabled?: boolean;
}

/** A category or trending component: a paragraph, a single banner, or several. */
export function CmsCarouselLayout({
  component,
  layoutType,
  layoutTheme,
  onCarouselPress,
  bannerViewed,
  isSocialMediaComponent,
  isThemeSupport,
  isDeptEnabledAmplience,
  scrollEnabled,
  ...analytics
}: Props) {
  const { layout } = useTheme();
  const { length } = bannersOf(component);
  if (length === 0) {
    const isParagraph = component.componentId.includes('ParagraphComponent');
    return isParagraph ? <CmsSectionHeader trendingListData={component} /> : null;
  }

  const shared = {
    ...analytics,
    trendingListData: component,
    componentTheme: layoutType
      ? layout.getComponentLayout({ name: layoutType, ...(layoutTheme && { themeName: layoutTheme }) })
      : undefined,
    onPress: onCarouselPress,
    onLinkPress: onCarouselPress,
    onVisibleViewChange: bannerViewed,
  };
  if (length === 1) {
    return (
      <View {...AutomationUtils.testProps('cLSingleImage')} accessible={false}>
        <CmsSingleImageLayout {...shared} isDeptEnabledAmplience={isDeptEnabledAmplience} />
      </View>
    );
  }
  return (
    <CmsTrendingCarousel
      {...shared}
      isSocialMediaComponent={isSocialMediaComponent}
      isThemeSupport={isThemeSupport}
      scrollEnabled={scrollEnabled}
      listContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: theme.layout.screenPadding } });
