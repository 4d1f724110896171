import { randomInt } from 'node:crypto';

/** The thirteen digits by which the backend knows a record. */
export const newKey = (): string => String(randomInt(1e12, 9e12));
