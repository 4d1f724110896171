import DateTimePicker from '@react-native-community/datetimepicker';
import type { DateWheelProps } from './DateWheelProps';

/** The iPhone's wheel, for a sheet. Android has `openDateDialog`. */
export const DateWheel = ({ name, onChange, ...dates }: DateWheelProps) => (
  <DateTimePicker
    {...dates}
    mode="date"
    display="spinner"
    themeVariant="light"
    accessibilityLabel={name}
    onValueChange={(_, date) => onChange(date)}
  />
);
