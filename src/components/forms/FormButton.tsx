import { useEffect, useRef } from 'react';
import { theme } from '#/theme/theme';
import { Button, type ButtonProps } from '../atoms/Button';
import type { FormHandle } from './FormHandle';

interface Props extends Omit<ButtonProps, 'textType' | 'testIdButton' | 'testIdTitle'> {
  isSubmitting?: boolean;
  formProps?: FormHandle;
}

/** Sends a form; asleep while it is being sent. */
export function FormButton({
  isSubmitting = false,
  disabled = isSubmitting,
  formProps: _,
  containerStyle,
  titleStyle = theme.form.buttonText,
  onPress,
  ...rest
}: Props) {
  // A press acts a moment later: by then an earlier one may have begun to send.
  const isAsleep = useRef(disabled);
  useEffect(() => {
    isAsleep.current = disabled;
  });
  return (
    <Button
      {...rest}
      disabled={disabled}
      onPress={() => {
        if (!isAsleep.current) onPress?.();
      }}
      textType="bold"
      containerStyle={[theme.form.button, containerStyle]}
      titleStyle={titleStyle}
      testIdButton="btnIsSubmitButton"
      testIdTitle="txtIsSubmitButton"
    />
  );
}
