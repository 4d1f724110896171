import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { BrandLink } from '#/components/atoms/BrandLink';
import { Icon } from '#/components/atoms/Icon';
import { Image } from '#/components/atoms/Image';
import { useStatusBarStrip } from '#/components/atoms/useStatusBarStrip';
import { PagedCarousel } from '#/components/organisms/carousels/PagedCarousel';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { GestureRoot } from '#/platform/views/GestureRoot';
import { Modal } from '#/platform/views/Modal';
import { ZoomView } from '#/platform/views/ZoomView';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { StringUtils } from '#/utils/StringUtils';

const { colors, layout } = theme;

interface Props {
  urls: readonly string[];
  /** Each picture fits the screen; otherwise it fills it. */
  isWhole: boolean;
  /** The picture that shows first. */
  imgIndex: number;
  onCloseModal: () => void;
}

/** The pictures on the whole screen. While one is zoomed, drags move it and turn no page. */
export function ZoomModal({ urls, isWhole, imgIndex, onCloseModal }: Props) {
  const { width, height } = useWindowDimensions();
  const [isZoomed, setZoomed] = useState(false);
  const top = useStatusBarStrip() + 8;
  const first = Math.max(0, Math.min(imgIndex, urls.length - 1));
  const [seen, setSeen] = useState({ from: first, to: first });
  // biome-ignore lint/correctness/useExhaustiveDependencies: in a window of another width each picture is drawn anew, unzoomed
  useEffect(() => setZoomed(false), [width]);
  return (
    <Modal
      statusBarTranslucent
      animationType="slide"
      onRequestClose={onCloseModal}
      aria-label={I18nService.t('common:details')}
    >
      {/* A modal lies outside the app's own root for gestures. */}
      <GestureRoot style={styles.fill}>
        <PagedCarousel
          data={urls}
          sliderWidth={width}
          itemWidth={width}
          slideStyle={{ width }}
          firstItem={first}
          carouselSlideIndex={first}
          isScrollEnabled={!isZoomed}
          onSnapToItem={(index) =>
            setSeen(({ from, to }) => ({ from: Math.min(from, index), to: Math.max(to, index) }))
          }
          showPagination
          dotSize={7}
          inactiveDotScale={1}
          dotStyle={styles.dot}
          paginationContainerStyle={[styles.dots, { bottom: height * 0.037 }]}
          renderItem={({ item, index }) => (
            <ZoomView width={width} height={height} maxScale={isWhole ? 4 : 2.5} onZoomChange={setZoomed}>
              <Image
                // They are large: only the neighbours are fetched ahead.
                source={{ uri: index < seen.from - 1 || index > seen.to + 1 ? '' : item }}
                prefix="ZoomImage"
                width={isWhole ? width : height}
                height={height}
                resizeMode={isWhole ? 'contain' : 'cover'}
              />
            </ZoomView>
          )}
        />
        <View style={[styles.close, { top }]}>
          {PlatformUtils.isIOS() ? (
            <BrandLink
              title={StringUtils.toTitleCase(I18nService.t('common:close'))}
              containerStyle={styles.closeButton}
              onPress={onCloseModal}
              testIdButton="btnClose"
              testIdTitle="txtClose"
            />
          ) : (
            <Icon
              name="clear"
              size={30}
              accessibilityLabel={I18nService.t('common:close')}
              onPress={onCloseModal}
              {...AutomationUtils.testProps('icoClear')}
            />
          )}
        </View>
      </GestureRoot>
    </Modal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  dots: { position: 'absolute', alignSelf: 'center' },
  dot: { backgroundColor: colors.jaguar },
  close: { position: 'absolute', start: layout.screenPadding },
  closeButton: { paddingHorizontal: 0 },
});
