import { shallowEqual } from 'react-redux';

type Inputs = Readonly<Record<string, unknown>>;

/** Callers write these records anew at every draw. */
const records = new Set(['image', 'favouriteOptions']);

/** A tile's test for `memo`: the small records count by their members, everything else by identity. */
export function haveSameInputs(before: object, after: object): boolean {
  const names = Object.keys(after);
  return (
    names.length === Object.keys(before).length &&
    names.every((name) =>
      (records.has(name) ? shallowEqual : Object.is)((before as Inputs)[name], (after as Inputs)[name]),
    )
  );
}
