import { useState } from 'react';

/** A rail is emptied while it is asked for again; holding on to it keeps the shopper's place on the page. */
export function useLastKnown<T extends object>(value: T | undefined): T | undefined {
  const [known, setKnown] = useState(value);
  if (value && value !== known) setKnown(value);
  return value ?? known;
}
