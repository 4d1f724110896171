import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { Label } from '../atoms/Label';

interface Props {
  children?: ReactNode;
  error?: string;
  hideError?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  testId: string;
}

/** A field with its message under it. */
export const WithFieldError = ({ children, error, hideError = false, labelStyle, testId }: Props) => (
  <View>
    {children}
    {!!error && !hideError && (
      <Label type="regular" style={[styles.error, labelStyle]} {...AutomationUtils.testProps(testId)}>
        {error}
      </Label>
    )}
  </View>
);

const styles = StyleSheet.create({
  error: { color: theme.form.formErrorColor, marginTop: PlatformUtils.isIOS() ? 3 : 0 },
});
