import { one } from '#/utils/model';
import { Price } from './Price';

/** A member that is a price of 0 until the backend names one. */
export const priceField = (key: string) => one(() => Price, key, Price.empty);
