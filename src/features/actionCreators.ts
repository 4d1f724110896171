import { type JsonRecord, ObjectMapper } from '#/utils/ObjectMapper';

/** An action carries one value: in `payload`, or in `error` when it reports a failure. */
// Not an interface: the store's `dispatch` would not take it.
export type Action<P = unknown> = {
  readonly type: string;
  readonly payload?: P;
  readonly error?: P;
};

/** Builds one kind of action. Reducers and workflows name the kind by its creator. */
export interface ActionCreator<P, A extends readonly unknown[] = readonly never[]> {
  (...args: A): Action<P>;
  readonly type: string;
}

type Argument<P> = undefined extends P ? [payload?: P] : [payload: P];

const creator = <P, A extends readonly unknown[]>(
  type: string,
  build: (...args: A) => Action<P>,
): ActionCreator<P, A> => Object.assign((...args: A) => build(...args), { type });

/** Carries nothing. */
export const bare = (type: string) => creator<undefined, []>(type, () => ({ type }));

/** Carries its argument as it comes. */
export const withPayload = <P>(type: string) =>
  creator<P, Argument<P>>(type, (...[payload]) => (payload === undefined ? { type } : { type, payload }));

/** Carries a failure's message in `error`. */
export const withError = (type: string) =>
  creator<string, [message: string]>(type, (error) => ({ type, error }));

/** Takes a model and carries its JSON record, as slices keep it. */
export const withModel = <M extends object>(type: string) =>
  creator<JsonRecord, [model: M]>(type, (model) => ({ type, payload: ObjectMapper.serialize(model) }));

export const withModels = <M extends object>(type: string) =>
  creator<readonly JsonRecord[], [models: readonly M[]]>(type, (models) => ({
    type,
    payload: ObjectMapper.serializeArray(models),
  }));

/** Carries what `prepare` makes of the arguments. */
export const prepared = <P, A extends readonly unknown[]>(type: string, prepare: (...args: A) => P) =>
  creator<P, A>(type, (...args) => ({ type, payload: prepare(...args) }));
