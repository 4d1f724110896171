import { StringUtils } from '#/utils/StringUtils';
import type { FieldProps } from './FormHandle';

const member = (record: object, name: string): unknown =>
  Object.hasOwn(record, name) ? (record as Record<string, unknown>)[name] : undefined;

/** A field's value, the message that it shows now, and its name as identifiers have it. */
export function readField({ name, formProps }: FieldProps) {
  const { values, errors, touched } = formProps;
  const error = member(touched, name) ? member(errors, name) : undefined;
  return {
    value: member(values, name),
    error: typeof error === 'string' ? error : '',
    title: StringUtils.toTitleCase(name),
  };
}
