import type { TextInput } from 'react-native';

const digitsIn = (text: string) => text.replace(/\D/g, '').length;

export const fieldCaret = {
  /** A browser takes the caret to the end when the app sets another text than the typed one. */
  keep(field: TextInput | null): void {
    const input = field as unknown as HTMLInputElement | null;
    if (!input) return;
    const behind = digitsIn(input.value.slice(input.selectionEnd ?? input.value.length));
    // Once the new text stands in the field.
    queueMicrotask(() => {
      let place = input.value.length;
      while (place > 0 && digitsIn(input.value.slice(place - 1)) <= behind) place -= 1;
      input.setSelectionRange(place, place);
    });
  },
};
