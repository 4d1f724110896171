/*
 * Shows the options of one form field as a wrapping row of radio buttons, of which the one equal
 * to the field's value is chosen. A press goes through `choose` to the form, and the group itself
 * remembers nothing: the choice moves when the form hands down its new value.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { StringUtils } from '#/utils/StringUtils';
import { ChoiceArea } from '../atoms/ChoiceArea';
import { RadioButton } from '../atoms/RadioButton';
import type { FieldProps } from './FormHandle';
import { readField } from './readField';
import { WithFieldError } from './WithFieldError';
import { writeField } from './writeField';

interface Option {
  /**
   * Compared with the field's value by ===, so 1 does not match "1", and an object matches only if
   * it is the same one. It also makes the list key and must be unique within the options.
   */
  readonly value: unknown;
  readonly label?: string;
}

interface Props extends FieldProps {
  options: readonly Option[];
  isDisabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  radioSize?: number;
  onValueChange?(value: unknown): void;
}

export const FormRadioGroup = memo(function FormRadioGroup({
  name,
  formProps,
  options,
  isDisabled = false,
  containerStyle,
  radioSize,
  onValueChange,
}: Props) {
  const field = readField({ name, formProps });
  // The form is written before the caller is told, so `onValueChange` can set other fields on top
  // of it.
  const choose = (value: unknown) => {
    writeField({ name, formProps }, value);
    onValueChange?.(value);
  };
  // The type in each key keeps values apart that read alike: 1 gives "number 1" and "1" gives
  // "string 1". The group is not accessible as a whole, so that a screen reader reaches each
  // option.
  return (
    <WithFieldError form={formProps} error={field.error} testId={`lbl${field.title}`}>
      <View
        accessibilityRole="radiogroup"
        style={[styles.row, containerStyle]}
        pointerEvents={isDisabled ? 'none' : 'auto'}
        {...AutomationUtils.testProps(`rdo${field.title}`)}
        accessible={false}
      >
        {options.map(({ value, label = '' }) => (
          <ChoiceArea
            key={`${typeof value} ${value}`}
            kind="radio"
            accessibilityLabel={label}
            isChosen={value === field.value}
            disabled={isDisabled}
            onPress={() => choose(value)}
            style={styles.target}
            {...AutomationUtils.testProps(`to${StringUtils.toTitleCase(label.toLowerCase())}`)}
          >
            <RadioButton
              radioSize={radioSize}
              selected={value === field.value}
              title={label}
              textStyle={styles.title}
            />
          </ChoiceArea>
        ))}
      </View>
    </WithFieldError>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24 },
  target: { minHeight: 44, justifyContent: 'center' },
  title: { fontSize: 14 },
});
