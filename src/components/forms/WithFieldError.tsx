import { type ReactNode, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { Label } from '../atoms/Label';
import type { Fault, FormHandle } from './FormHandle';

interface Props extends Pick<Fault, 'input'> {
  form: Pick<FormHandle, 'faults'>;
  children?: ReactNode;
  error?: string;
  hideError?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  testId: string;
}

/** A field with its message under it. */
export function WithFieldError({
  form: { faults },
  input,
  children,
  error,
  hideError = false,
  labelStyle,
  testId,
}: Props) {
  const field = useRef<View>(null);
  useEffect(() => {
    if (!error || !faults) return;
    const fault = { message: error, field, input };
    faults.add(fault);
    return () => void faults.delete(fault);
  }, [error, faults, input]);

  return (
    <View ref={field}>
      {children}
      {!!error && !hideError && (
        <Label type="regular" style={[styles.error, labelStyle]} {...AutomationUtils.testProps(testId)}>
          {error}
        </Label>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  error: { color: theme.form.formErrorColor, marginTop: PlatformUtils.isIOS() ? 3 : 0 },
});
