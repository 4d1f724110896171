export interface SliderProps {
  /** From 0 to `most`, without steps. */
  value: number;
  most: number;
  color: string;
  /** What a screen reader calls it. */
  name: string;
  testID: string;
  onChange: (value: number) => void;
}
