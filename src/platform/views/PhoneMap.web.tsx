import type { PhoneMap as OnPhones } from './PhoneMap';

export const PhoneMap: typeof OnPhones = undefined;
