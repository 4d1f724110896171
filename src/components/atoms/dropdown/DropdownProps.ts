import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { DropdownViewState } from './DropdownViewState';

export type DropdownValue = string | number;

export interface DropdownEntry {
  readonly value: DropdownValue;
  readonly label: string;
  /** For the Android picker. */
  readonly testID?: string;
  readonly color?: string;
}

export interface DropdownProps {
  data: readonly DropdownEntry[];
  value?: DropdownValue;
  placeholder?: string;
  /** False, at once or later, says that the choice was not taken. */
  onDonePress?(value: DropdownValue): unknown;
  /** Opens a list of the caller's own in place of the wheel. */
  onPress?: () => void;
  disable?: boolean;
  accessibilityLabel?: string;
  dropDownViewType?: keyof typeof DropdownViewState;
  itemStyle?: StyleProp<TextStyle>;
  /** Address of a picture; beside the Android picker it shows with `imageWithText`. */
  image?: string;
  imageStyle?: StyleProp<ImageStyle>;
  imageWithText?: boolean;

  /** The button: its frame, its title, and the entry that it shows in place of the one of `value`. */
  iosDropdownStyle?: StyleProp<ViewStyle>;
  placeholderStyle?: StyleProp<TextStyle>;
  addressValue?: DropdownEntry;
  iconColor?: string;
  iconSize?: number;
  iconStyle?: StyleProp<TextStyle>;

  /** The Android picker: its frame, its holder and itself. */
  androidContainerStyle?: StyleProp<ViewStyle>;
  pickerContainerStyle?: StyleProp<ViewStyle>;
  androidDropdownStyle?: StyleProp<TextStyle>;
  /** Its colour is that of the placeholder. */
  androidPlaceHolderStyle?: StyleProp<TextStyle>;
}

/** The wheel answers with texts, also where the entries' values are numbers. */
export const findEntry = (data: readonly DropdownEntry[], value: DropdownValue | undefined) =>
  data.find((entry) => String(entry.value) === String(value));
