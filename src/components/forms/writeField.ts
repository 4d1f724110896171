import type { FieldProps } from './FormHandle';

/** Sets a field that is chosen, not typed: with the choice it has been visited, too. */
export function writeField({ name, formProps }: FieldProps, value: unknown): void {
  formProps.setFieldValue(name, value);
  // The form has not seen the new value yet: checking here would find the old one, and "required" would stay.
  formProps.setFieldTouched(name, true, false);
}
