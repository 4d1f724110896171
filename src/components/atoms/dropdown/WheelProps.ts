import type { StyleProp, TextStyle } from 'react-native';
import type { DropdownEntry } from './DropdownProps';

export interface WheelProps {
  entries: readonly DropdownEntry[];
  selected: string;
  height: number;
  itemStyle?: StyleProp<TextStyle>;
  onTurn: (value: string) => void;
}
