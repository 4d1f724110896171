function typeName(value: unknown): string {
  if (value === null || value === undefined) return '';
  // Read from the prototype: a record may hold a key named "constructor".
  return Object.getPrototypeOf(value)?.constructor.name ?? 'Object';
}

export const ObjectUtils = {
  /** "array" and "object" (a plain record, no model) are the names in use; case does not matter. */
  isOfType: (name: string, value: unknown): boolean =>
    value !== null && value !== undefined && typeName(value).toLowerCase() === name.toLowerCase(),

  /** Sorts the list itself, ascending by one field. */
  sort<T>(list: T[], field: keyof T): T[] {
    return list.sort((a, b) => (a[field] > b[field] ? 1 : a[field] < b[field] ? -1 : 0));
  },
};
