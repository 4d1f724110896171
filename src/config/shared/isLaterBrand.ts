import type { Brand } from '../brands';

/** The two brands that joined last: their sites and search indexes are set up a little differently. */
export const isLaterBrand = (brand: Brand): boolean => brand === 'vorn' || brand === 'karvel';
