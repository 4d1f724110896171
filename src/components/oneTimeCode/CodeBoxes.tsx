import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, TextInput, type TextStyle, View } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { isScreenReaderOn } from '#/platform/device/isScreenReaderOn';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { fieldName } from '#/platform/views/fieldName';
import { theme } from '#/theme/theme';
import { FontUtils } from '../forms/FontUtils';
import type { FormTextInputRef } from '../forms/FormTextInput';
import { type Code, typedCode } from './typedCode';

interface Props {
  /** Its `focus` goes to the first box. */
  ref?: Ref<FormTextInputRef>;
  /** As long as the code is: `emptyCode(5)` to begin with. */
  code: Code;
  onChange(code: Code): void;
  onSubmit?(): void;
  hasError?: boolean;
}

const boxNames = ['One', 'Two', 'Three', 'Four', 'Five', 'Six'];
/** A screen that still slides in takes no keyboard. */
const focusDelay = 300;

/** A box for each digit of a one-time code; the focus moves along with the typing. */
export function CodeBoxes({ ref, code, onChange, onSubmit, hasError = false }: Props) {
  const boxes = useRef<(TextInput | null)[]>([]);
  useImperativeHandle(ref, () => ({ focus: () => boxes.current[0]?.focus() }), []);
  useEffect(() => {
    const isReading = isScreenReaderOn();
    const timer = setTimeout(async () => {
      // The page above would go unread.
      if (await isReading) return;
      if (!boxes.current.some((box) => box?.isFocused())) boxes.current[0]?.focus();
    }, focusDelay);
    return () => clearTimeout(timer);
  }, []);

  /** A phone moves the focus some moments after it is told to. */
  const awaited = useRef<number>(undefined);
  /** A busy one tells of several digits before the first of them is drawn. */
  const latest = useRef(code);
  latest.current = code;
  const type = (index: number, text: string) => {
    const next = typedCode(latest.current, index, text, awaited.current);
    latest.current = next.code;
    onChange(next.code);
    if (next.focus === index) return;
    awaited.current = next.focus;
    boxes.current[next.focus]?.focus();
  };

  return (
    <View style={[styles.row, I18nService.isRTL && styles.fromTheLeft]}>
      {code.map((digit, index) => (
        <TextInput
          key={boxNames[index]}
          ref={(box) => {
            boxes.current[index] = box;
          }}
          value={digit}
          placeholder="•"
          placeholderTextColor={theme.form.placeholderColor}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          selectTextOnFocus
          {...fieldName(I18nService.t('common:digitOf', { place: index + 1, length: code.length }))}
          maxFontSizeMultiplier={1.5}
          onFocus={() => {
            if (awaited.current === index) awaited.current = undefined;
          }}
          onChangeText={(text) => type(index, text)}
          onKeyPress={(event) => {
            if (event.nativeEvent.key !== 'Backspace') return;
            // A browser would go on to delete in the box that gets the focus.
            event.preventDefault();
            type(index, '');
            boxes.current[index - 1]?.focus();
          }}
          onSubmitEditing={onSubmit}
          style={[
            theme.form.input,
            FontUtils.chooseFontStyle({}),
            styles.box,
            hasError && (theme.form.fieldError as TextStyle),
          ]}
          {...AutomationUtils.testProps(`inp${boxNames[index]}`)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  // Digits are read from the left in Arabic, too.
  fromTheLeft: { flexDirection: 'row-reverse' },
  box: {
    width: 56,
    minWidth: 0,
    height: 56,
    flexShrink: 1,
    paddingHorizontal: 0,
    fontSize: 22,
    textAlign: 'center',
  },
});
