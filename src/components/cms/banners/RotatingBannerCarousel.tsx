import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import { GAActions } from '#/events/GAActions';
import type { Banner } from '#/features/home/models/Banner';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import type { ContentLayout } from '#/theme/layouts/LayoutTable';
import { theme } from '#/theme/theme';
import { AutoScrollCarousel } from '../../organisms/carousels/AutoScrollCarousel';
import { useVideoHold } from '../video/useVideoHold';
import { VideoBlock } from '../video/VideoBlock';
import { BannerView } from './BannerView';
import { bannerLinks } from './bannerLinks';
import { bannerNames } from './bannerNames';
import type { BannerHost } from './CmsBannerBlock';
import { useBannerReport } from './useBannerReport';

const { layout } = theme;
const gap = 12;
const edge = 16;

interface Props extends Omit<BannerHost, 'onVisibleViewChange'> {
  data: readonly Banner[];
  onViewVisible?: BannerHost['onVisibleViewChange'];
  bannerHeight?: number;
  componentTheme?: ContentLayout;
  hasVideoBannerItems?: boolean;
  isDeptEnabledAmplience?: boolean;
  isThemeSupport?: boolean;
}

/** A page's big banners, which pass by themselves. A video is waited for. */
export function RotatingBannerCarousel({ data, componentTheme, verticalSlotIndex = 0, ...props }: Props) {
  const { categoryName, actionName } = props;
  const report = useBannerReport(GAActions.bannerVideoClicked);
  const areVideosOn = ConfigHelper.isVideoBannerEnabled();
  const isVideoMode = areVideosOn && !!props.hasVideoBannerItems;
  const isVideoAt = (index: number) =>
    isVideoMode && data[index]?.bannerType === 'VIDEO' && data[index].medias.length > 0;
  const hold = useVideoHold<Banner>(isVideoAt);

  const seen = (index: number) => data[index] && props.onViewVisible?.(data[index], index, verticalSlotIndex);
  const drawn = useEffectEvent(seen);
  useEffect(() => {
    if (!areVideosOn) for (const index of data.keys()) drawn(index);
  }, [data, areVideosOn]);

  const screen = useWindowDimensions();
  /** Narrow enough for the next banner to peek in. */
  const narrowWidth = Math.round(screen.width * 0.8933);
  const width = componentTheme ? narrowWidth : screen.width;
  const height = componentTheme?.height
    ? Math.round((screen.width * componentTheme.height) / 100)
    : (props.bannerHeight ?? screen.width * 0.96);

  const drawBanner = (banner: Banner, index: number) => {
    const isArabic = !ConfigHelper.isEnglishLanguage();
    const { type, leading, trailing } = bannerLinks(
      banner.urlLinkList,
      isArabic,
      props.isDeptEnabledAmplience,
    );
    const press = (link: string) => {
      report(banner, { slot: verticalSlotIndex, index, position: `Slot${index}`, categoryName, actionName });
      props.onPress?.(link);
    };
    return isVideoAt(index) ? (
      <VideoBlock
        banner={banner}
        side={narrowWidth}
        videoIndex={index}
        isVideoPaused={!hold.isVideoInView}
        onVideoLoaded={hold.videoLoaded}
        onVideoEnded={hold.videoEnded}
        onPress={() => press(leading)}
        onButtonPress={press}
        testProps={AutomationUtils.testProps('VideoHeader')}
      />
    ) : (
      <View {...AutomationUtils.testProps(`bBannerItem${index}`)} accessible={false}>
        <BannerView
          {...bannerNames(banner, props.isDeptEnabledAmplience)}
          scaledImageSource={banner.medias[0]?.url}
          width={width}
          height={height}
          type={type}
          prefix={index}
          onPress={() => press(leading)}
          onPressLeft={() => press(leading)}
          onPressRight={() => press(trailing)}
        />
      </View>
    );
  };

  // Every page is as wide as the carousel's step, or its banners would drift. A full-width banner has no edge.
  const inset = componentTheme ? edge : 0;
  const page = (index: number) => ({ width: width + (index === data.length - 1 ? 2 * inset : gap) });
  return (
    <View style={[styles.carousel, props.isThemeSupport && styles.belowSlot]}>
      <AutoScrollCarousel
        ref={hold.carousel}
        testProps={AutomationUtils.testProps('cBanner')}
        options={{
          data,
          delayTime: 2000,
          childWidth: width + gap,
          autoScroll: hold.shouldAutoScroll,
          onSnapToItem: (index) => {
            seen(index);
            if (isVideoMode) hold.landed(index);
          },
          renderItem: (banner, index) => (
            <View style={page(index)}>
              <View style={[styles.banner, { width, marginStart: inset }]}>{drawBanner(banner, index)}</View>
            </View>
          ),
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { marginBottom: layout.itemDividerPadding },
  belowSlot: { marginTop: layout.itemDividerPadding },
  banner: { alignItems: 'center' },
});
