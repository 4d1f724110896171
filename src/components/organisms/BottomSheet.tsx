import type { ReactNode } from 'react';
import { Modal, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { theme } from '#/theme/theme';

interface Props {
  visible: boolean;
  /** A tap on the dimmed ground, and Android's back button. */
  onClose: () => void;
  /** Of the sheet. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A white sheet that slides up over the dimmed screen. */
export const BottomSheet = ({ visible, onClose, style, children }: Props) => (
  <Modal transparent statusBarTranslucent animationType="slide" visible={visible} onRequestClose={onClose}>
    <View style={styles.ground}>
      <Pressable style={StyleSheet.absoluteFill} accessible={false} focusable={false} onPress={onClose} />
      <SafeAreaView edges={['bottom']} style={[styles.sheet, style]}>
        {children}
      </SafeAreaView>
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: 'flex-end', backgroundColor: theme.colors.overlayGray },
  sheet: {
    maxHeight: '90%',
    borderTopStartRadius: 12,
    borderTopEndRadius: 12,
    overflow: 'hidden',
    backgroundColor: theme.colors.white,
  },
});
