import { useEffect } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import type { Banner } from '#/features/home/models/Banner';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { VideoBlock } from '../video/VideoBlock';
import { BannerView } from './BannerView';
import { bannerLinks } from './bannerLinks';
import { bannerNames } from './bannerNames';
import { useBannerReport } from './useBannerReport';

const { layout } = theme;

export interface BannerHost {
  /** Given a banner's link, or nothing when it has none. */
  onPress?: (link?: string) => void;
  /** Called when a banner has come into view: the receiver reports each one once. */
  onVisibleViewChange?: (banner: Banner, position: number, verticalSlotIndex?: number) => void;
  verticalSlotIndex?: number;
  categoryName?: string;
  actionName?: string;
}

interface Props extends BannerHost {
  cmsComponent: Banner;
  bannerWidth?: number;
  bannerHeight?: number;
  bannerStyle?: StyleProp<ViewStyle>;
  /** The banner came from the headless content service, which minds the language itself. */
  isDeptEnabledAmplience?: boolean;
}

/** One banner of a content page. */
export function CmsBannerBlock({
  cmsComponent,
  bannerStyle,
  isDeptEnabledAmplience = false,
  onPress,
  onVisibleViewChange,
  verticalSlotIndex = 0,
  categoryName,
  actionName,
  ...size
}: Props) {
  const { width } = useWindowDimensions();
  const { bannerWidth = width - 2 * layout.screenPadding, bannerHeight = (width * 576) / 750 } = size;
  const { urlLinkList, medias, bannerType } = cmsComponent;
  const report = useBannerReport();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new callback shows no new banner
  useEffect(() => {
    onVisibleViewChange?.(cmsComponent, 0, verticalSlotIndex);
  }, [cmsComponent, verticalSlotIndex]);

  const press = (link = '') => {
    if (!onPress) return;
    if (!link) return onPress();
    report(cmsComponent, { slot: verticalSlotIndex, index: 0, position: 'Slot 0', categoryName, actionName });
    onPress(link);
  };

  const links = bannerLinks(urlLinkList, ConfigHelper.getLanguage() === 'ar', isDeptEnabledAmplience);
  const leading = () => press(links.leading);
  const trailing = () => press(links.trailing);

  if (ConfigHelper.isVideoBannerEnabled() && bannerType === 'VIDEO' && medias.length > 0) {
    return (
      <VideoBlock
        banner={cmsComponent}
        side={bannerWidth}
        style={bannerStyle}
        onPress={leading}
        onButtonPress={press}
        testProps={AutomationUtils.testProps('VideoBlock')}
      />
    );
  }
  return (
    <View {...AutomationUtils.testProps('bBannerItem0')} accessible={false}>
      <BannerView
        {...bannerNames(cmsComponent, isDeptEnabledAmplience)}
        scaledImageSource={medias[0]?.url}
        width={bannerWidth}
        height={bannerHeight}
        type={links.type}
        style={bannerStyle}
        prefix={0}
        verticalSlotIndex={verticalSlotIndex}
        onPress={leading}
        onPressLeft={leading}
        onPressRight={trailing}
      />
    </View>
  );
}
