import type { TextInput } from 'react-native';

export const fieldCaret = {
  /** Phones take the caret along when the app sets another text than the typed one. */
  keep(_field: TextInput | null): void {},
};
