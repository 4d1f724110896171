import type { Action, ActionCreator } from './actionCreators';

/** What a slice keeps for each of its operations: a busy flag and the last failure's message. */
interface Tracked {
  readonly loaders: object;
  readonly error: object;
}

type Key<T> = keyof T & string;
type Change<S, P> = (state: S, carried: P) => S;

interface Row<S> {
  readonly types: readonly string[];
  readonly changes: readonly Change<S, never>[];
}

/** An action's kind: its creator, or the bare type of one that has none here. */
type Kind = ActionCreator<unknown> | string;
type CarriedBy<K> = K extends ActionCreator<infer P> ? P : unknown;

/**
 * The words in which a slice's reducer is written: a list of rows, each saying what an action changes.
 * All rows that name an action apply, in their order; other actions leave the slice as it is.
 */
export function plainSlice<S extends object>(initial: S) {
  const stores =
    <F extends keyof S>(field: F) =>
    (state: S, value: S[F]): S => ({ ...state, [field]: value });
  const resets = (): S => ({ ...initial });
  /** These fields hold again what they began with. */
  const empties =
    (...fields: readonly Key<S>[]) =>
    (state: S): S => ({ ...state, ...Object.fromEntries(fields.map((field) => [field, initial[field]])) });

  const on = <K extends Kind>(
    kinds: K | readonly K[],
    ...changes: readonly Change<S, CarriedBy<K>>[]
  ): Row<S> => ({
    types: [kinds].flat().map((kind) => (typeof kind === 'string' ? kind : kind.type)),
    changes,
  });

  const reducer = (rows: readonly (Row<S> | readonly Row<S>[])[]) => {
    const changesOf = new Map<string, readonly Change<S, never>[]>();
    for (const { types, changes } of rows.flat())
      for (const type of types) changesOf.set(type, [...(changesOf.get(type) ?? []), ...changes]);
    return (state: S = initial, action: Action): S => {
      const carried = (action.error ?? action.payload) as never;
      return changesOf.get(action.type)?.reduce((next, change) => change(next, carried), state) ?? state;
    };
  };

  return { stores, empties, resets, on, reducer };
}

/** The same for a slice that tracks its operations. */
export function slice<S extends Tracked>(initial: S) {
  type LoaderKey = Key<S['loaders']>;
  type ErrorKey = Key<S['error']>;

  const { on, ...words } = plainSlice(initial);

  const setLoader = (state: S, key: LoaderKey, isBusy: boolean): S => ({
    ...state,
    loaders: { ...state.loaders, [key]: isBusy },
  });
  const setError = (state: S, key: ErrorKey, message: unknown): S => ({
    ...state,
    error: { ...state.error, [key]: message },
  });

  const starts = (key: LoaderKey) => (state: S) => setLoader(state, key, true);
  const ends = (key: LoaderKey) => (state: S) => setLoader(state, key, false);
  const clears = (key: ErrorKey) => (state: S) =>
    setError(state, key, (initial.error as Record<string, unknown>)[key]);
  const keeps = (key: ErrorKey) => (state: S, message: string) => setError(state, key, message);

  /** The regular three: the request starts and clears the error, the success ends, the failure ends and is kept. */
  const operation = <K extends Kind>(
    key: LoaderKey & ErrorKey,
    request: Kind,
    success: K,
    failure: ActionCreator<string>,
    ...onSuccess: readonly Change<S, CarriedBy<K>>[]
  ): readonly Row<S>[] => [
    on(request, starts(key), clears(key)),
    on(success, ends(key), ...onSuccess),
    on(failure, ends(key), keeps(key)),
  ];

  return { ...words, on, starts, ends, clears, keeps, operation };
}
