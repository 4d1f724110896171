/** Many members of one kind, for a model's table. */
export const fieldsNamed = <Name extends string, F>(names: readonly Name[], field: (name: Name) => F) =>
  Object.fromEntries(names.map((name) => [name, field(name)])) as Record<Name, F>;
