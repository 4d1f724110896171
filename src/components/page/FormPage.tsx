import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { theme } from '#/theme/theme';
import { useFieldInSight } from '../forms/useFieldInSight';
import { SpinnerOverlay } from '../organisms/SpinnerOverlay';
import { Page } from './Page';

interface Props {
  /** The toolbar. */
  header: ReactNode;
  /** Something is being read, which holds nobody up. */
  isLoading?: boolean;
  /** The form has been sent: until the answer comes nobody leaves. */
  isChanging?: boolean;
  children?: ReactNode;
}

/** A screen that holds a form: it scrolls, makes room for the keyboard, and waits under a spinner. */
export function FormPage({ header, isLoading, isChanging, children }: Props) {
  const scroller = useFieldInSight();
  return (
    <Page header={header} isChanging={isChanging} avoidsKeyboard>
      <ScrollView keyboardShouldPersistTaps="handled" {...scroller}>
        <SafeAreaView edges={['bottom']} style={styles.content}>
          {children}
        </SafeAreaView>
      </ScrollView>
      <SpinnerOverlay visible={isLoading && !isChanging} />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: theme.layout.screenPadding, paddingVertical: 24 },
});
