/** The list without the first item that matches; the same one when none does. */
export function withoutFirst<T>(list: readonly T[], matches: (item: T) => boolean): readonly T[] {
  const index = list.findIndex(matches);
  return index < 0 ? list : list.filter((_, position) => position !== index);
}
