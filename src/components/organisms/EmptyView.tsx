import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { Button, type ButtonProps } from '../atoms/Button';
import { Text } from '../atoms/Text';

interface Props {
  picture: ReactNode;
  title?: string;
  text: string;
  testIdText?: string;
  button: ButtonProps;
  /** Under the button. */
  children?: ReactNode;
}

/** Stands in a list's place: a picture, why there is nothing, and what to do about it. */
export const EmptyView = ({ picture, title, text, testIdText, button, children }: Props) => (
  <View style={styles.page}>
    <View style={styles.picture}>{picture}</View>
    {!!title && (
      <Text type="large" textType="bold" accessibilityRole="header" style={styles.words}>
        {title}
      </Text>
    )}
    <Text
      type="regular"
      isMuted
      style={[styles.words, styles.text]}
      {...(testIdText && AutomationUtils.testProps(testIdText))}
    >
      {text}
    </Text>
    <Button {...button} textType="bold" containerStyle={theme.form.button} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: '5.5%',
    backgroundColor: theme.colors.white,
  },
  picture: { alignItems: 'center', marginBottom: 16 },
  words: { textAlign: 'center' },
  text: { marginBottom: 16 },
});
