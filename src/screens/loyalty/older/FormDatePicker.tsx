import type { ViewStyle } from 'react-native';
import type { FieldProps } from '#/components/forms/FormHandle';
import { readField } from '#/components/forms/readField';
import { WithFieldError } from '#/components/forms/WithFieldError';
import { theme } from '#/theme/theme';
import { DatePicker, type DatePickerProps } from './DatePicker';

interface Props extends FieldProps, Pick<DatePickerProps, 'placeholder' | 'format' | 'minDate' | 'maxDate'> {
  isDisabled?: boolean;
}

export function FormDatePicker({ name, formProps, isDisabled, ...picker }: Props) {
  const { value, error, title } = readField({ name, formProps });
  return (
    <WithFieldError form={formProps} error={error} testId={`lbl${title}`}>
      <DatePicker
        {...picker}
        date={String(value ?? '')}
        disabled={isDisabled}
        onDateChange={(date) => formProps.setFieldValue(name, date)}
        onCloseModal={() => formProps.setFieldTouched(name, true)}
        testID={`dtp${title}`}
        style={!!error && (theme.form.fieldError as ViewStyle)}
      />
    </WithFieldError>
  );
}
