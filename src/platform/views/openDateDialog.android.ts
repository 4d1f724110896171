import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { DateDialog } from './openDateDialog';

export const openDateDialog = ({ value, minimumDate, maximumDate, ...dialog }: DateDialog): void =>
  DateTimePickerAndroid.open({
    value,
    minimumDate,
    maximumDate,
    mode: 'date',
    positiveButton: { label: dialog.done },
    negativeButton: { label: dialog.cancel },
    onValueChange: (_, date) => dialog.onChange(date),
    onDismiss: dialog.onCancel,
  });
