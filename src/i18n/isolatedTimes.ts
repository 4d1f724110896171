import { isolated } from './isolated';

/** "10:00-22:00" within opening hours keeps its order in an Arabic line. */
export const isolatedTimes = (text: string): string => text.replace(/\d+:\d\d ?- ?\d+:\d\d/g, isolated);
