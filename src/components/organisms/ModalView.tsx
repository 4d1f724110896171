import type { ReactNode } from 'react';
import {
  Modal,
  type ModalProps,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { theme } from '#/theme/theme';

interface Props {
  visible?: boolean;
  animationType?: ModalProps['animationType'];
  /** A tap beside the content. */
  onClose?: () => void;
  /** Of the dimmed ground, and of the box with the content. */
  modalStyle?: StyleProp<ViewStyle>;
  modalContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Any content over a dimmed screen. */
export const ModalView = ({
  visible,
  animationType,
  onClose,
  modalStyle,
  modalContainerStyle,
  children,
}: Props) => (
  <Modal transparent animationType={animationType} visible={visible}>
    <View style={[styles.ground, modalStyle]}>
      <Pressable style={StyleSheet.absoluteFill} accessible={false} focusable={false} onPress={onClose} />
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
