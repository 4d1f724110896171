/*
 * Binds a text input to one form field and dresses it with a prefix, a suffix, a password eye and
 * an error. Each change runs through `changeText`, which cleans the text by its input type before
 * the form and the caller get it; the form's value then comes back as the shown text. Leaving the
 * field marks it as touched. Two things live here and not in the form: whether a password is
 * revealed, and the last phone number that was shortened.
 */
import { memo, type ReactNode, type Ref, useContext, useImperativeHandle, useRef, useState } from 'react';
import {
  type KeyboardTypeOptions,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { leftToRight } from '#/i18n/leftToRight';
import { fieldCaret } from '#/platform/look/fieldCaret';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { fieldName } from '#/platform/views/fieldName';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { StringUtils } from '#/utils/StringUtils';
import { Button } from '../atoms/Button';
import { Text } from '../atoms/Text';
import { FieldLabel } from './FieldLabel';
import { FontUtils } from './FontUtils';
import type { FieldProps } from './FormHandle';
import { readField } from './readField';
import { type InputType, typedText } from './typedText';
import { WithFieldError } from './WithFieldError';

export interface FormTextInputRef {
  /**
   * Does nothing while the input is not mounted.
   */
  focus(): void;
}

/** Beside these it takes all that a text input takes; what is given replaces the field's own setting. */
export interface FormTextInputProps extends TextInputProps, FieldProps {
  ref?: Ref<FormTextInputRef>;
  inputType?: InputType;
  /** `FormField` draws it. */
  label?: string;
  hideFloatingLabel?: boolean;
  /** The dialling code before a phone number. */
  inputPrefixText?: string;
  /**
   * Gives way to the dialling code when a phone field has one.
   */
  inputGroupPrefix?: ReactNode;
  inputGroupSuffix?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  isDisabled?: boolean;
  /**
   * Goes to `WithFieldError` only: the input itself still takes on its error style.
   */
  hideError?: boolean;
  /**
   * Without the eye the password stays hidden, as nothing else reveals it.
   */
  hidePasswordRevealer?: boolean;
  highlight?: boolean;
  /** Whether the field shows its error once it is left. */
  isTouched?: boolean;
  /**
   * Gets the cleaned text, after it was written to the form.
   */
  onValueChange?: (text: string) => void;
}

/**
 * A type without an entry, such as a password, gets the platform's default keyboard. The map has a
 * second use: in a right-to-left language, filled fields of the types listed here are written from
 * left to right.
 */
const keyboards: Partial<Record<InputType, KeyboardTypeOptions>> = {
  email: 'email-address',
  number: 'number-pad',
  // In an Arabic form Android keeps the groups of a phone number alone in their order.
  'grouped-number': PlatformUtils.isAndroid() ? 'phone-pad' : 'number-pad',
  phone: 'number-pad',
};

export const FormTextInput = memo(function FormTextInput({
  ref,
  name,
  formProps,
  inputType = 'default',
  label,
  hideFloatingLabel: _,
  inputPrefixText = '',
  inputGroupPrefix,
  inputGroupSuffix,
  style,
  textAlign,
  containerStyle,
  isDisabled = false,
  hideError = false,
  hidePasswordRevealer = false,
  highlight = false,
  isTouched = true,
  onValueChange,
  children,
  ...rest
}: FormTextInputProps) {
  const input = useRef<TextInput>(null);
  // The caller gets `focus` and not the whole input. The ref is read at the time of the call, so
  // the handle can stay the same over all renders.
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus() }), []);
  const [isRevealed, setRevealed] = useState(false);
  // The label of the `FormField` around this one. It names the input when no `label` is given, and
  // the placeholder does so when both are empty.
  const fieldLabel = useContext(FieldLabel);
  const { value, error, title } = readField({ name, formProps });
  // A missing value becomes "", which keeps the input controlled; a number such as 5 shows as "5".
  const text = String(value ?? '');
  const isPassword = inputType === 'password';
  const hasRevealer = isPassword && !hidePasswordRevealer;
  const hasPrefixText = inputType === 'phone' && inputPrefixText !== '';

  // A phone number without its 0 or dialling code: digits behind it make it too long, and never another number.
  const shortened = useRef('');
  const changeText = (typed: string) => {
    // Example for India: 09123456789 was cut to 9123456789. Two more digits make 912345678901,
    // which looks like the code 91 before a ten-digit number. Because it starts with the
    // remembered text it is read as a plain number, and nothing is cut off again.
    const isLonger = shortened.current !== '' && typed.startsWith(shortened.current);
    const kept = typedText(typed, isLonger ? 'number' : inputType);
    // Remembered only if digits were lost, not mere spaces or signs. While digits are added behind
    // it the memory stays; once the text no longer starts with it, as after deleting one of its
    // digits, the text is read by its own type again.
    if (!isLonger) shortened.current = kept.length < StringUtils.digitsOf(typed).length ? kept : '';
    formProps.setFieldValue(name, kept);
    onValueChange?.(kept);
    // Needed only where cleaning changed the text, since the input then receives another text than
    // the one just typed.
    if (kept !== typed) fieldCaret.keep(input.current);
  };

  const revealer = hasRevealer && (
    <Button
      type="ghost"
      accessibilityLabel={I18nService.t(isRevealed ? 'myAccount:hidePassword' : 'myAccount:showPassword')}
      image={isRevealed ? Images.eyeOpen : Images.eyeClosed}
      imageStyle={styles.eye}
      containerStyle={styles.revealer}
      onPress={() => setRevealed(!isRevealed)}
      testIdButton="btnPasswordButton"
      testIdTitle="ttlPasswordButton"
    />
  );
  // A password field has room for the eye alone: `inputGroupSuffix` is not shown there, even when
  // the eye is hidden.
  const suffix = isPassword ? revealer : inputGroupSuffix;

  // As `rest` comes after the field's own props, a given `onChangeText` or `onBlur` takes the
  // place of the handler here, and the caller must then write or touch the field itself. `style`
  // was taken out of `rest` and sits inside the list, where later entries win: the error look
  // overrides the disabled one.
  return (
    <WithFieldError form={formProps} input={input} error={error} hideError={hideError} testId={`lbl${title}`}>
      <View style={[styles.wrapper, containerStyle]}>
        <TextInput
          ref={input}
          value={text}
          placeholderTextColor={theme.form.placeholderColor}
          editable={!isDisabled}
          autoCapitalize="none"
          autoCorrect={false}
          keyboardType={keyboards[inputType]}
          secureTextEntry={isPassword && !isRevealed}
          maxFontSizeMultiplier={largestInBox}
          {...fieldName(label || fieldLabel || rest.placeholder)}
          {...AutomationUtils.testProps(`inp${title}`)}
          onChangeText={changeText}
          onBlur={() => formProps.setFieldTouched(name, isTouched)}
          {...rest}
          style={[
            theme.form.input,
            textAlign && { textAlign },
            style,
            FontUtils.chooseFontStyle({}),
            isDisabled && theme.form.inputDisabled,
            highlight && styles.highlight,
            hasRevealer && theme.form.inputPassword,
            hasPrefixText && theme.form.inputPrefix,
            !!error && (theme.form.fieldError as TextStyle),
            I18nService.isRTL && text !== '' && keyboards[inputType] ? styles.leftToRight : undefined,
          ]}
        />
        {children}
        {hasPrefixText ? <DiallingCode code={inputPrefixText} /> : inputGroupPrefix}
        {!!suffix && <View style={hasRevealer ? styles.revealerBox : styles.suffixBox}>{suffix}</View>}
      </View>
    </WithFieldError>
  );
});

/**
 * The letters may grow to 1.5 times their size at most, as the box around them has a fixed width
 * and height.
 */
const DiallingCode = ({ code }: { code: string }) => (
  <View style={styles.prefixBox}>
    <Text
      type="small"
      maxFontSizeMultiplier={1.5}
      style={styles.prefix}
      {...AutomationUtils.testProps('txtCode')}
    >
      {leftToRight(code)}
    </Text>
  </View>
);

/** The box of a text field keeps its height, whatever letter size the phone is set to. */
const largestInBox = 2;

/**
 * The direction is read here once, when the module loads, while the input asks for it at each
 * render. In a right-to-left layout `end` is the left edge, so the dialling code stands on the
 * left in both directions, with its dividing line towards the number.
 */
const styles = StyleSheet.create({
  wrapper: { marginBottom: PlatformUtils.isAndroid() ? 4 : 0 },
  highlight: { borderWidth: 2, borderColor: theme.colors.primaryColor },
  // Addresses and groups of digits read in their own order in an Arabic form, too.
  leftToRight: { writingDirection: 'ltr' } as TextStyle,
  prefixBox: {
    position: 'absolute',
    ...(I18nService.isRTL
      ? { end: 0, borderStartWidth: StyleSheet.hairlineWidth }
      : { start: 0, borderEndWidth: StyleSheet.hairlineWidth }),
    bottom: 6,
    width: 60,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: theme.colors.lightgray,
  },
  prefix: { color: theme.colors.black },
  suffixBox: { position: 'absolute', end: 6, bottom: 10 },
  // The eye stands where other endings do, in a target that a finger hits.
  revealerBox: { position: 'absolute', end: 0, bottom: 2 },
  revealer: { width: 44, height: 44, paddingHorizontal: 0, borderWidth: 0 },
  eye: { width: 16, height: 16, opacity: 0.4 },
});
