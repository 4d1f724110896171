import { StyleSheet, TextInput, View, type ViewStyle } from 'react-native';
import type { Entries } from '#/features/cart/models/Entries';
import { CancelReturnUtils } from '#/features/order/CancelReturnUtils';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { Dropdown } from '../atoms/dropdown/Dropdown';
import { Text } from '../atoms/Text';

export interface ReasonOption {
  readonly label: string;
  readonly value: string;
}

interface Props {
  entry: Entries;
  reasonCodes: readonly ReasonOption[];
  onChange?(reasonCode: string, note?: string): void;
}

const longestNote = 200;

/** Why a line is returned: one of the order's reasons, and a note where none of them fits. */
export function ReturnReason({ entry, reasonCodes, onChange }: Props) {
  const { picker, fieldError, reasonDescription } = entry;
  const errorOf = (type: string) =>
    fieldError.errorType === type && <Text style={styles.error}>{fieldError.message}</Text>;
  const noteError = errorOf('ReasonNote');
  return (
    <View style={styles.column}>
      <Dropdown
        label={I18nService.t('myAccount:pleaseSelectAReason')}
        data={reasonCodes}
        value={picker.value}
        placeholder={picker.label.trim() ? undefined : I18nService.t('myAccount:pleaseSelectAReason')}
        androidContainerStyle={theme.form.dropdownContainer}
        androidDropdownStyle={theme.form.androidDropdown}
        iosDropdownStyle={theme.form.iosDropdown as ViewStyle}
        // The same reason, chosen again, keeps its note.
        onDonePress={(code) => {
          if (code !== picker.value) onChange?.(String(code));
        }}
      />
      {errorOf('Picker')}
      {picker.value === CancelReturnUtils.reasonNotListed && (
        <>
          <TextInput
            multiline
            autoFocus
            maxLength={longestNote}
            value={reasonDescription}
            placeholder={I18nService.t('checkOut:enterComments')}
            placeholderTextColor={theme.form.placeholderColor}
            onChangeText={(note) => onChange?.(picker.value, note)}
            style={[theme.form.input, theme.font.fontStyle.regular, styles.note, noteError && styles.refused]}
            {...AutomationUtils.testProps('inpReasonNote')}
          />
          {noteError}
          <Text
            type="smaller"
            isMuted
            style={styles.counter}
          >{`${reasonDescription.length} / ${longestNote}`}</Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 8 },
  error: { color: theme.form.formErrorColor },
  note: { height: 64, paddingVertical: 8, textAlignVertical: 'top' },
  refused: { borderColor: theme.colors.errorRed },
  counter: { alignSelf: 'flex-end', writingDirection: 'ltr' },
});
