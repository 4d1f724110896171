/** What lies over the top of the products. */
export type TopShown = 'all' | 'header' | 'nothing';

export interface TopState {
  readonly shown: TopShown;
  /** The offset from which the way scrolled is counted. */
  readonly reference: number;
}

/** A long way down hides header and strips, a short way back brings the header, and the very top brings all. */
export function afterScroll(before: TopState, offset: number, productCount: number): TopState {
  if (productCount <= 6) return { ...before, shown: 'all' };
  const way = offset - before.reference;
  const reference = way > 200 || way < -100 ? offset : before.reference;
  if (offset <= 1) return { shown: 'all', reference };
  if (way > 200) return { shown: 'nothing', reference };
  return { shown: way > -100 && way < 0 ? 'header' : before.shown, reference };
}
