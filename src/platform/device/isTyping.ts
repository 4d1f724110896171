import { TextInput } from 'react-native';

/** Whether a field has the focus. */
export const isTyping = (): boolean => !!TextInput.State.currentlyFocusedInput();
