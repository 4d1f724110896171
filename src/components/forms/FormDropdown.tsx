/*
 * Ties a dropdown to one form field. A value comes in either by a pick in the list or by a new
 * `selectedVal` from the caller, and both go through `write`. A ref holds the outside option seen
 * last, so that a later render with the same option writes nothing.
 */
import { memo, useEffect, useRef } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { theme } from '#/theme/theme';
import { Dropdown } from '../atoms/dropdown/Dropdown';
import type { DropdownEntry, DropdownProps, DropdownValue } from '../atoms/dropdown/DropdownProps';
import type { FieldProps, FormHandle } from './FormHandle';
import { readField } from './readField';
import { WithFieldError } from './WithFieldError';
import { writeField } from './writeField';

interface Props extends FieldProps, Pick<DropdownProps, 'placeholder' | 'onPress' | 'dropDownViewType'> {
  options?: readonly DropdownEntry[];
  isDisabled?: boolean;
  /** An option chosen elsewhere: a new one is written to the field. */
  selectedVal?: DropdownEntry;
  /** Gets the value chosen here, or the whole option chosen elsewhere. False says that it was not taken. */
  onChange?(chosen: DropdownValue | DropdownEntry, formProps: FormHandle): unknown;
}

export const FormDropdown = memo(function FormDropdown({
  name,
  formProps,
  options = [],
  isDisabled = false,
  placeholder,
  onChange,
  onPress,
  selectedVal,
  dropDownViewType,
}: Props) {
  const { value, error, title } = readField({ name, formProps });

  // The field is already written when `onChange` runs, so a false from it does not take the value
  // back; it is only handed on as the result of `onDonePress`.
  const write = (written: DropdownValue, chosen: DropdownValue | DropdownEntry) => {
    writeField({ name, formProps }, written);
    return onChange?.(chosen, formProps);
  };

  // Starts with the option of the first render, which is therefore not written to the field.
  const writtenOption = useRef(selectedVal);
  useEffect(() => {
    // The effect runs after every render and compares by identity: an equal option built anew each
    // time would be written each time.
    if (selectedVal === writtenOption.current) return;
    writtenOption.current = selectedVal;
    if (selectedVal?.value) write(selectedVal.value, selectedVal);
  });

  return (
    <WithFieldError form={formProps} error={error} testId={`lbl${title}`}>
      <Dropdown
        data={options}
        value={typeof value === 'number' ? value : String(value ?? '')}
        addressValue={selectedVal}
        placeholder={placeholder}
        onPress={onPress}
        dropDownViewType={dropDownViewType}
        disable={isDisabled}
        onDonePress={(chosen) => !isDisabled && write(chosen, chosen)}
        iconSize={16}
        iconColor={theme.colors.primaryColor}
        iosDropdownStyle={[
          theme.form.iosDropdown as ViewStyle,
          isDisabled && (theme.form.inputDisabled as ViewStyle),
          !!error && styles.error,
        ]}
        androidContainerStyle={error ? styles.error : undefined}
        androidDropdownStyle={theme.form.androidDropdown}
      />
    </WithFieldError>
  );
});

const styles = StyleSheet.create({ error: { borderColor: theme.colors.errorRed } });
