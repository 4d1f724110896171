/** In milliseconds. */
export const hour = 60 * 60 * 1000;
export const day = 24 * hour;

export const daysAgo = (days: number): Date => new Date(Date.now() - days * day);

/** A moment as the commerce backend writes it. */
export const timestamp = (moment: Date): string => moment.toISOString().replace(/\.\d+Z/, '+0000');
