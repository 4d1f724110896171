/*
 * Shows a picture in a white box over a dimmed screen. It keeps no state: a press on the close
 * area and the system's request to close both call `isClosed`, and the picture goes only when the
 * owner sets `isVisible` to false.
 */
import { Image, type ImageSourcePropType, type ModalProps, StyleSheet, View } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Modal } from '#/platform/views/Modal';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { CloseArea } from '../atoms/CloseArea';

const { colors, viewport } = theme;

interface Props {
  source: ImageSourcePropType;
  /** What a screen reader calls it. */
  name?: string;
  isVisible: boolean;
  /** Asks to close it. */
  isClosed(): void;
  modalAnimationType?: ModalProps['animationType'];
  /** Of the picture, which never outgrows its box. */
  height?: number;
  width?: number;
  /**
   * Both sides of the box are by default taken from the viewport's width. At a width of 400 the
   * box is 320 by 360, and the picture's default 330 is held to 320, its proportions kept by
   * `contain`.
   */
  modalHeight?: number;
  modalWidth?: number;
  testId?: string;
}

/** A picture that shows where a number is to be found: on a card, on a house. */
export const CvvImageModel = ({
  source,
  name = I18nService.t('common:cvv'),
  isVisible,
  isClosed,
  modalAnimationType = 'fade',
  height = 240,
  width = 330,
  modalHeight = viewport.width * 0.9,
  modalWidth = viewport.width * 0.8,
  testId = 'modCvvImage',
}: Props) => (
  <Modal
    transparent
    visible={isVisible}
    animationType={modalAnimationType}
    onRequestClose={isClosed}
    aria-label={name}
  >
    <View style={styles.backdrop} {...AutomationUtils.testProps(testId)} accessible={false}>
      <CloseArea onPress={isClosed} />
      <View style={[styles.box, { width: modalWidth, height: modalHeight }]}>
        <Image source={source} resizeMode="contain" style={[styles.picture, { width, height }]} />
      </View>
    </View>
  </Modal>
);

/**
 * The limits of 100% keep the box within the screen and the picture within the box, whatever sizes
 * are passed in.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.overlayGray },
  box: {
    maxWidth: '100%',
    maxHeight: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: PlatformUtils.isIOS() ? 10 : 0,
    backgroundColor: colors.white,
  },
  picture: { maxWidth: '100%', maxHeight: '100%' },
});
