import moment from 'moment';
import type { DateWheelProps } from './DateWheelProps';

const format = 'YYYY-MM-DD';
const written = (date?: Date) => date && moment(date).locale('en').format(format);

/** The browser's own date field. It keeps what is typed until that is a date. */
export const DateWheel = ({ value, minimumDate, maximumDate, name, onChange }: DateWheelProps) => (
  <input
    type="date"
    defaultValue={written(value)}
    min={written(minimumDate)}
    max={written(maximumDate)}
    aria-label={name}
    style={{ height: 44, margin: 16, fontSize: 18 }}
    onChange={({ target }) => target.value && onChange(moment(target.value, format).toDate())}
  />
);
