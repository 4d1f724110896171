/*
 * Stacks a status bar, a header and a scrolling body in a full-height view. The header stands
 * outside the scroll view and so stays in place while the fields move; the spinner comes last,
 * after everything it has to cover.
 */
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { StatusBarView } from '../atoms/StatusBarView';
import { SpinnerOverlay } from '../organisms/SpinnerOverlay';
import { useFieldInSight } from './useFieldInSight';

interface Props {
  /** The toolbar. */
  header: ReactNode;
  isLoading?: boolean;
  children?: ReactNode;
}

/** A screen that holds a form: it scrolls, makes room for the keyboard, and waits under a spinner. */
export function FormPage({ header, isLoading, children }: Props) {
  const scroller = useFieldInSight();
  // With taps "handled", a button pressed while the keyboard is open gets that first tap;
  // otherwise the tap would only close the keyboard. Only on iOS does the view pad itself for the
  // keyboard.
  return (
    <View style={styles.page}>
      <StatusBarView />
      {header}
      <KeyboardAvoidingView style={styles.fill} behavior={PlatformUtils.isIOS() ? 'padding' : undefined}>
        <ScrollView keyboardShouldPersistTaps="handled" {...scroller}>
          <SafeAreaView edges={['bottom']} style={styles.content}>
            {children}
          </SafeAreaView>
        </ScrollView>
      </KeyboardAvoidingView>
      <SpinnerOverlay visible={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colors.white },
  fill: { flex: 1 },
  content: { gap: 16, paddingHorizontal: theme.layout.screenPadding, paddingVertical: 24 },
});
