/*
 * Shows one form value as a pressable checkbox and writes its opposite on a press. It holds no
 * state of its own: `readField` supplies the value and error, `writeField` takes the press to the
 * form, and the new look comes when fresh `formProps` arrive. `WithFieldError` wraps it with the
 * error of the same field.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { StringUtils } from '#/utils/StringUtils';
import { Checkbox } from '../atoms/Checkbox';
import { ChoiceArea } from '../atoms/ChoiceArea';
import type { FieldProps } from './FormHandle';
import { readField } from './readField';
import { WithFieldError } from './WithFieldError';
import { writeField } from './writeField';

interface Props extends FieldProps {
  label: string;
  isDisabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

export const FormCheckbox = memo(function FormCheckbox({
  name,
  formProps,
  label,
  isDisabled = false,
  containerStyle,
}: Props) {
  const { value, error, title } = readField({ name, formProps });
  // Anything but true shows as not chosen, so a field without a value starts unticked; its first
  // press writes true, as !undefined is true.
  const isChosen = value === true;
  return (
    <WithFieldError form={formProps} error={error} testId={`lbl${title}`}>
      <View
        style={containerStyle}
        pointerEvents={isDisabled ? 'none' : 'auto'}
        {...AutomationUtils.testProps(`rdo${title}`)}
        accessible={false}
      >
        <ChoiceArea
          kind="checkbox"
          accessibilityLabel={label}
          isChosen={isChosen}
          disabled={isDisabled}
          onPress={() => writeField({ name, formProps }, !value)}
          style={styles.target}
          {...AutomationUtils.testProps(`to${StringUtils.toTitleCase(label.toLowerCase())}`)}
        >
          <Checkbox selected={isChosen} label={label} textType="small" />
        </ChoiceArea>
      </View>
    </WithFieldError>
  );
});

const styles = StyleSheet.create({ target: { minHeight: 44, justifyContent: 'center' } });
