import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { ModelClass } from '#/utils/model';
import { ObjectMapper } from '#/utils/ObjectMapper';

/**
 * Builds a model from a stored record, a new one at each call, so that no reader shares it with another.
 * Screens take it through `useModel`, which builds it again only when the record has changed.
 */
export interface ModelSelector<State, R, T, A extends readonly unknown[] = readonly []> {
  (state: State, ...which: A): T;
  readonly record: (state: State, ...which: A) => R;
  readonly build: (record: R) => T;
}

/** Slices that keep several records of a kind take arguments that say which one. */
export const modelSelector = <State, R, T, A extends readonly unknown[]>(
  record: (state: State, ...which: A) => R,
  build: (record: R) => T,
): ModelSelector<State, R, T, A> =>
  Object.assign((state: State, ...which: A) => build(record(state, ...which)), { record, build });

export const selectModel = <State, M, A extends readonly unknown[]>(
  type: ModelClass<M>,
  record: (state: State, ...which: A) => unknown,
) => modelSelector(record, (stored) => (stored ? ObjectMapper.deserialize(type, stored) : undefined));

export const selectModels = <State, M, A extends readonly unknown[]>(
  type: ModelClass<M>,
  records: (state: State, ...which: A) => readonly unknown[] | undefined,
) =>
  modelSelector(records, (stored): M[] =>
    stored?.length ? ObjectMapper.deserializeArray(type, stored) : [],
  );

export function useModel<State, R, T, A extends readonly unknown[]>(
  { record, build }: ModelSelector<State, R, T, A>,
  ...which: A
): T {
  const stored = useSelector((state: State) => record(state, ...which));
  return useMemo(() => build(stored), [build, stored]);
}
