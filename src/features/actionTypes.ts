const texts = <K extends string>(prefix: string, names: readonly K[]) =>
  Object.fromEntries(names.map((name) => [name, prefix + name])) as { readonly [N in K]: string };

/** Action types whose text is the prefix and their own name. */
export const actionTypes = <K extends string>(prefix: string, ...names: readonly K[]) => texts(prefix, names);

/** The same for requests, each with the types of its success and its failure. */
export const operationTypes = <K extends string>(prefix: string, ...names: readonly K[]) =>
  texts(
    prefix,
    names.flatMap((name) => [name, `${name}_SUCCESS`, `${name}_FAILURE`] as const),
  );
