import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { theme } from '#/theme/theme';
import { useFieldInSight } from '../forms/useFieldInSight';
import { Page } from './Page';

type Props = Pick<ComponentProps<typeof Page>, 'header' | 'isLoading' | 'isChanging' | 'children'>;

/** A screen that holds a form: it scrolls, makes room for the keyboard, and waits under a spinner. */
export function FormPage({ children, ...page }: Props) {
  const scroller = useFieldInSight();
  return (
    <Page {...page} avoidsKeyboard>
      <ScrollView keyboardShouldPersistTaps="handled" {...scroller}>
        <SafeAreaView edges={['bottom']} style={styles.content}>
          {children}
        </SafeAreaView>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: theme.layout.screenPadding, paddingVertical: 24 },
});
