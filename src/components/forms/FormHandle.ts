import type { RefObject } from 'react';
import type { View } from 'react-native';

/** A field that shows a message. */
export interface Fault {
  readonly message: string;
  readonly field: RefObject<View | null>;
  /** What is typed into, if anything is. */
  readonly input?: RefObject<{ focus(): void } | null>;
}

/** What a field needs of its form: `useForm` gives it. */
export interface FormHandle {
  readonly values: object;
  readonly errors: object;
  readonly touched: object;
  readonly faults?: Set<Fault>;
  setFieldValue(field: string, value: unknown, shouldValidate?: boolean): unknown;
  setFieldTouched(field: string, isTouched?: boolean, shouldValidate?: boolean): unknown;
}

export interface FieldProps {
  readonly name: string;
  readonly formProps: FormHandle;
}
