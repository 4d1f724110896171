import isEqual from 'fast-deep-equal/react';
import { type ComponentProps, memo, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { Image } from '#/components/atoms/Image';
import { AutoScrollCarousel } from '#/components/organisms/carousels/AutoScrollCarousel';
import { I18nService } from '#/i18n/I18nService';
import { rowPress } from '#/platform/look/rowPress';
import { tapOnly } from '#/platform/look/tapOnly';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { BadgeOverlay } from './BadgeOverlay';
import type { Slide } from './slidesOf';
import { VideoSlide } from './VideoSlide';

interface Props extends ComponentProps<typeof BadgeOverlay> {
  slides: readonly Slide[];
  onPicturePress: (slide: Slide, index: number) => void;
}

/** Pictures and video to swipe through. */
export const Gallery = memo(function Gallery({ slides, onPicturePress, ...overlay }: Props) {
  const { width } = useWindowDimensions();
  const [{ current, furthest }, setPlace] = useState({ current: 0, furthest: 0 });

  const renderItem = (slide: Slide, index: number) => {
    const height = width * slide.shape;
    if (slide.kind === 'video')
      return <VideoSlide url={slide.url} width={width} height={height} isShown={index === current} />;
    // On a bad line the first picture should not wait for the last.
    const uri = index <= furthest + 1 ? slide.url : '';
    return (
      <Pressable
        accessibilityRole="imagebutton"
        accessibilityLabel={I18nService.t('discovery:tapToZoom')}
        pressRetentionOffset={rowPress}
        onPress={tapOnly(() => onPicturePress(slide, index))}
        {...AutomationUtils.testProps('imgProduct')}
      >
        <Image source={{ uri }} width={width} height={height} resizeMode="contain" />
      </Pressable>
    );
  };

  return (
    <>
      <AutoScrollCarousel
        testProps={{ ...AutomationUtils.testProps('cProducts'), accessible: false }}
        options={{
          data: slides,
          renderItem,
          childWidth: width,
          showPagination: true,
          paginationContainerStyle: styles.dots,
          onSnapToItem: (index) => setPlace({ current: index, furthest: Math.max(index, furthest) }),
        }}
      />
      {slides[current]?.kind === 'picture' && <BadgeOverlay {...overlay} />}
    </>
  );
}, isEqual);

const styles = StyleSheet.create({ dots: { position: 'absolute', bottom: 15 } });
