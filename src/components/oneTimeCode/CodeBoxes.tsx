import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, TextInput, type TextStyle, View } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { isScreenReaderOn } from '#/platform/device/isScreenReaderOn';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { fieldName } from '#/platform/views/fieldName';
import { theme } from '#/theme/theme';
import { FontUtils } from '../forms/FontUtils';
import type { FormTextInputRef } from '../forms/FormTextInput';
import { type Code, erasedCode, typedCode } from './typedCode';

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
  /**
   * The box that a Backspace has emptied since the last draw. Phones tell of the key and of the new text, most of them
   * in this order, and an iPhone tells of the key twice.
   */
  const erased = useRef<number>(undefined);
  erased.current = undefined;

  const goOn = (next: ReturnType<typeof typedCode>, focused: number) => {
    latest.current = next.code;
    onChange(next.code);
    if (next.focus === focused) return;
    awaited.current = next.focus;
    boxes.current[next.focus]?.focus();
  };
  const type = (index: number, text: string) => {
    erased.current = text === '' && erased.current !== index ? index : undefined;
    goOn(typedCode(latest.current, index, text, awaited.current), index);
  };
  const erase = (index: number) => {
    if (erased.current === index) return;
    if (latest.current[index] !== '') erased.current = index;
    const focused = awaited.current ?? index;
    goOn(erasedCode(latest.current, focused), focused);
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
            erase(index);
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
