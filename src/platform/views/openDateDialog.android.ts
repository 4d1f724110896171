import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { DateDialog } from './openDateDialog';

/** Given the last date alone, the dialog goes back to 1970 and no further. */
const longAgo = new Date(1900, 0, 1);

export const openDateDialog = ({ value, minimumDate = longAgo, maximumDate, ...dialog }: DateDialog): void =>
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
