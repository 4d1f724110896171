import type { TextStyle } from 'react-native';

/** Phones draw their picker themselves. */
export const pickerLook: TextStyle | undefined = undefined;
