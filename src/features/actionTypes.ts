/** Action types whose text is the prefix and their own name; `others` names those that differ. */
export const actionTypes = <K extends string>(
  prefix: string,
  names: readonly K[],
  others: { readonly [N in NoInfer<K>]?: string } = {},
): { readonly [N in K]: string } => ({
  ...(Object.fromEntries(names.map((name) => [name, prefix + name])) as Record<K, string>),
  ...others,
});
