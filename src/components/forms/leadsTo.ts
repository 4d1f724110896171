import type { RefObject } from 'react';
import type { FormTextInputRef } from './FormTextInput';

/** Properties of a field whose keyboard's "next" goes to that one; the keyboard stays up on the way. */
export const leadsTo = (next: RefObject<FormTextInputRef | null>) =>
  ({
    returnKeyType: 'next',
    submitBehavior: 'submit',
    blurOnSubmit: false,
    onSubmitEditing: () => next.current?.focus(),
  }) as const;
