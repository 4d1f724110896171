import { useEffect, useState } from 'react';
import { type AlertButton, type AlertOptions, Pressable, StyleSheet, Text, View } from 'react-native';
import { layoutDirection } from '../look/direction';
import { Modal } from './Modal';

export type DialogButton = AlertButton;
export type DialogOptions = AlertOptions;

interface Dialog {
  readonly title: string;
  readonly message?: string;
  readonly buttons: readonly DialogButton[];
  readonly options?: DialogOptions;
}

let waiting: readonly Dialog[] = [];
let redraw: () => void = () => undefined;

const update = (dialogs: readonly Dialog[]) => {
  waiting = dialogs;
  redraw();
};

/** Browsers have no dialog of the phone's kind: this one answers to the same call. Dialogs come one by one. */
export function showDialog(
  title: string,
  message?: string,
  buttons: DialogButton[] = [{ text: 'OK' }],
  options?: DialogOptions,
): void {
  update([...waiting, { title, message, buttons, options }]);
}

export function DialogHost() {
  const [, setTurn] = useState(0);
  useEffect(() => {
    redraw = () => setTurn((turn) => turn + 1);
    redraw();
    return () => {
      redraw = () => undefined;
    };
  }, []);

  const dialog = waiting[0];
  if (!dialog) return null;
  const close = (after?: () => void) => {
    update(waiting.slice(1));
    after?.();
  };
  const dismiss = () => {
    if (dialog.options?.cancelable) close(dialog.options.onDismiss);
  };
  const name = dialog.title || dialog.message;
  return (
    <Modal transparent animationType="fade" onRequestClose={dismiss} aria-label={name}>
      <View style={styles.backdrop} dir={layoutDirection()}>
        {dialog.options?.cancelable && (
          <Pressable style={StyleSheet.absoluteFill} tabIndex={-1} onPress={dismiss} />
        )}
        <View style={styles.card} role="alertdialog" aria-label={name} testID="modAlert">
          {!!dialog.title && <Text style={styles.title}>{dialog.title}</Text>}
          {!!dialog.message && <Text style={styles.message}>{dialog.message}</Text>}
          <View style={styles.buttons}>
            {dialog.buttons.map((button, index) => (
              <Pressable
                // biome-ignore lint/suspicious/noArrayIndexKey: two buttons may carry the same text
                key={index}
                role="button"
                style={styles.button}
                onPress={() => close(() => button.onPress?.())}
              >
                <Text style={[styles.label, button.style === 'destructive' && styles.destructive]}>
                  {button.text}
                </Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    </Modal>
  );
}

// Lato has no Arabic letters: the browser takes those from the next face.
const regular = 'Lato-Regular, NotoKufiArabic-Regular, sans-serif';
const bold = 'Lato-Bold, NotoKufiArabic-Bold, sans-serif';

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  card: { width: '100%', maxWidth: 320, borderRadius: 12, padding: 24, gap: 12, backgroundColor: 'white' },
  title: { fontFamily: bold, fontSize: 18, fontWeight: '700', color: '#1c1c1e' },
  message: { fontFamily: regular, fontSize: 15, lineHeight: 22, color: '#48484a' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8, marginTop: 8 },
  button: {
    minWidth: 64,
    minHeight: 44,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { fontFamily: bold, fontSize: 15, fontWeight: '700', color: '#0b57d0' },
  destructive: { color: '#b3261e' },
});
