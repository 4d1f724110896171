import type { translations } from './translations';

type Texts = typeof translations;
export type Namespace = keyof Texts;
type KeyIn<N extends Namespace> = keyof Texts[N] & string;

/** "common:retry" and every other text there is. */
type TextKey = { [N in Namespace]: `${N}:${KeyIn<N>}` }[Namespace];

type Pair<K> = K extends `${infer N extends Namespace}:${infer Key}`
  ? Key extends keyof Texts[N]
    ? Texts[N][Key]
    : never
  : never;
/** "points" of "{{points, counted(one: …)}}". */
type NameOf<T> = T extends `${infer Name},${string}` ? Name : T;
type NamesIn<T> = T extends `${string}{{${infer Value}}}${infer Rest}`
  ? NameOf<Value> | NamesIn<Rest>
  : never;
type NamesOf<K> = Pair<K> extends readonly [infer English, infer Arabic] ? NamesIn<English | Arabic> : never;

/** The texts that need no values: what a component takes as a property and looks up itself. */
export type PlainTextKey = { [K in TextKey]: [NamesOf<K>] extends [never] ? K : never }[TextKey];

type Full<K, Bound extends Namespace> = K extends `${string}:${string}`
  ? K
  : K extends KeyIn<Bound>
    ? `${Bound}:${K}`
    : `common:${K & string}`;
/** With a key that does not exist, K is left as all of them: no values then, so that the key is what is reported. */
type Values<K> = TextKey extends K
  ? []
  : [NamesOf<K>] extends [never]
    ? []
    : [values: Record<NamesOf<K>, string | number>];

/** Looks a text up. A key without a group's name belongs to the bound group, else to "common". */
export type Translate<Bound extends Namespace = 'common'> = <
  K extends TextKey | KeyIn<Bound> | KeyIn<'common'>,
>(
  key: K,
  ...values: Values<Full<K, Bound>>
) => string;
