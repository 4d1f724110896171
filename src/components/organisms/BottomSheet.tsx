import type { ReactNode } from 'react';
import { KeyboardAvoidingView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { I18nService } from '#/i18n/I18nService';
import { Modal } from '#/platform/views/Modal';
import { theme } from '#/theme/theme';
import { CloseArea } from '../atoms/CloseArea';
import { useWasOpened } from '../hooks/useWasOpened';

interface Props {
  visible: boolean;
  /** Called on a tap on the dimmed ground, and by Android's back button. */
  onClose?: () => void;
  /** Called by Android's back button, where that does something else. */
  onBack?: () => void;
  /** Stands on the dimmed ground, just above the sheet. */
  handle?: ReactNode;
  /** Of the sheet. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A white sheet that slides up over the dimmed screen. */
export function BottomSheet({ visible, onClose, onBack = onClose, handle, style, children }: Props) {
  if (!useWasOpened(visible)) return null;
  return (
    <Modal
      transparent
      statusBarTranslucent
      animationType="slide"
      visible={visible}
      onRequestClose={onBack}
      aria-label={I18nService.t('common:details')}
    >
      <KeyboardAvoidingView behavior="padding" style={styles.ground}>
        <CloseArea onPress={onClose} />
        {handle}
        <SafeAreaView edges={['bottom']} style={[styles.sheet, style]}>
          {children}
        </SafeAreaView>
      </KeyboardAvoidingView>
    </Modal>
  );
}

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
