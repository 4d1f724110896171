/** What a field needs of its form: `useForm` gives it. */
export interface FormHandle {
  readonly values: object;
  readonly errors: object;
  readonly touched: object;
  setFieldValue(field: string, value: unknown, shouldValidate?: boolean): unknown;
  setFieldTouched(field: string, isTouched?: boolean, shouldValidate?: boolean): unknown;
}

export interface FieldProps {
  readonly name: string;
  readonly formProps: FormHandle;
}
