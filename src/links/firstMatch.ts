/** What happens to a subject for which the test holds. */
export type Rule<S, R = void> = readonly [test: (subject: S) => boolean, action: (subject: S) => R];

/** Follows the first rule that holds; a table's order is part of its meaning. Nothing when none holds. */
export const firstMatch = <S, R>(rules: readonly Rule<S, R>[], subject: S): R | undefined =>
  rules.find(([test]) => test(subject))?.[1](subject);
