// What one storefront changes in a usual list of slots.

export const without = (list: readonly string[], ...names: string[]) =>
  list.filter((name) => !names.includes(name));

export const replaced = (list: readonly string[], index: number, name: string) =>
  list.map((old, i) => (i === index ? name : old));

/** The names at `index` and behind it change places. */
export const swapped = (list: readonly string[], index: number) => [
  ...list.slice(0, index),
  list[index + 1],
  list[index],
  ...list.slice(index + 2),
];
