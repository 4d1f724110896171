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

/** One request and its outcomes under a name that their texts do not have. */
export const renamedTypes = <K extends string>(name: K, text: string) =>
  Object.fromEntries(['', '_SUCCESS', '_FAILURE'].map((end) => [name + end, text + end])) as {
    readonly [N in K | `${K}_SUCCESS` | `${K}_FAILURE`]: string;
  };

/** The same under names that all requests of a feature share. */
export const requestTypes = (text: string) => ({
  FETCH: text,
  SUCCESS: `${text}_SUCCESS`,
  FAILURE: `${text}_FAILURE`,
});
