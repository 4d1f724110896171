import type { DateWheelProps } from './DateWheelProps';

export interface DateDialog extends DateWheelProps {
  done: string;
  cancel: string;
  onCancel(): void;
}

/** Only Android has a dialog of its own; elsewhere a sheet holds a `DateWheel`. */
export const openDateDialog: ((dialog: DateDialog) => void) | undefined = undefined;
