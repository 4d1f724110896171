export interface DateWheelProps {
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** What a screen reader calls it. */
  name?: string;
  onChange(date: Date): void;
}
