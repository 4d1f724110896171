import { useLocale } from './useLocale';

/** What stands beside an amount in the shopper's country; empty until the country is read. */
export const useCurrency = (): string => useLocale()?.getCurrencySymbol() ?? '';
