import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { ModelClass } from '#/utils/model';
import { ObjectMapper } from '#/utils/ObjectMapper';

/**
 * Builds a model from a stored record, a new one at each call, so that no reader shares it with another.
 * Screens take it through `useModel`, which builds it again only when the record has changed.
 */
export interface ModelSelector<State, R, T> {
  (state: State): T;
  readonly record: (state: State) => R;
  readonly build: (record: R) => T;
}

export const modelSelector = <State, R, T>(
  record: (state: State) => R,
  build: (record: R) => T,
): ModelSelector<State, R, T> => Object.assign((state: State) => build(record(state)), { record, build });

export const selectModel = <State, M>(type: ModelClass<M>, record: (state: State) => unknown) =>
  modelSelector(record, (stored) => (stored ? ObjectMapper.deserialize(type, stored) : undefined));

export const selectModels = <State, M>(
  type: ModelClass<M>,
  records: (state: State) => readonly unknown[] | undefined,
) =>
  modelSelector(records, (stored): M[] =>
    stored?.length ? ObjectMapper.deserializeArray(type, stored) : [],
  );

export function useModel<State, R, T>({ record, build }: ModelSelector<State, R, T>): T {
  const stored = useSelector(record);
  return useMemo(() => build(stored), [build, stored]);
}
