import { isolated } from './isolated';

/** "10:00-22:00" in opening hours, or "2-4" days, keeps its order in an Arabic line. */
export const isolatedRanges = (text: string): string =>
  text.replace(/\d+(:\d\d)? ?- ?\d+(:\d\d)?/g, (range) => isolated(range));
