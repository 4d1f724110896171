import type { ReactNode } from 'react';
import { type ModalProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { Modal } from '#/platform/views/Modal';
import { theme } from '#/theme/theme';
import { CloseArea } from '../atoms/CloseArea';

interface Props {
  visible?: boolean;
  /** What a screen reader calls it. */
  name?: string;
  animationType?: ModalProps['animationType'];
  /** Called on a tap beside the content, and by Android's back button. */
  onClose?: () => void;
  /** Of the dimmed ground, and of the box with the content. */
  modalStyle?: StyleProp<ViewStyle>;
  modalContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Any content over a dimmed screen. */
export const ModalView = ({
  visible,
  name = I18nService.t('common:details'),
  animationType,
  onClose,
  modalStyle,
  modalContainerStyle,
  children,
}: Props) => (
  <Modal
    transparent
    animationType={animationType}
    visible={visible}
    onRequestClose={onClose}
    aria-label={name}
  >
    <View style={[styles.ground, modalStyle]}>
      <CloseArea onPress={onClose} />
      <View style={modalContainerStyle}>{children}</View>
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  ground: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.transparentGray,
  },
});
