import { createContext } from 'react';

/** What the field below is called: `FormField` draws it, a text input tells it to screen readers. */
export const FieldLabel = createContext('');
