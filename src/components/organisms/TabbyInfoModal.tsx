import { type ModalProps, StyleSheet, View } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { Modal } from '#/platform/views/Modal';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { Button } from '../atoms/Button';
import { LoadedWebPage } from './LoadedWebPage';
import { webContent } from './webContent';

const { colors, viewport } = theme;

interface Props {
  url?: string;
  isVisible?: boolean;
  isTransparent?: boolean;
  modalAnimationType?: ModalProps['animationType'];
  /** Called by the close button. */
  isClosed?: () => void;
}

/** A web page in a box that covers most of the screen. */
export const TabbyInfoModal = ({ url, isVisible, isTransparent, modalAnimationType, isClosed }: Props) => (
  <Modal
    aria-label={I18nService.t('common:details')}
    visible={isVisible}
    transparent={isTransparent}
    animationType={modalAnimationType}
    onRequestClose={isClosed}
  >
    <View style={styles.ground}>
      <View style={styles.box}>
        <Button
          type="link"
          image={Images.navigationClose}
          touchableStyle={styles.close}
          containerStyle={styles.cross}
          accessibilityLabel={I18nService.t('common:close')}
          onPress={isClosed}
          testIdButton="btnChangeAmount"
        />
        <LoadedWebPage source={webContent.fromAddress(url)} style={styles.web} />
      </View>
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.overlayGray },
  box: {
    width: viewport.width * 0.9,
    height: viewport.height * 0.9,
    maxWidth: '100%',
    maxHeight: '100%',
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  close: { alignSelf: 'flex-end' },
  cross: { width: 44, height: 44, paddingHorizontal: 0 },
  web: { opacity: 0.99, marginTop: -8 },
});
