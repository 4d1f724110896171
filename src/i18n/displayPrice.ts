import { displayAmount } from './displayAmount';
import { I18nService } from './I18nService';

/** An amount with its currency, in the language's order. */
export const displayPrice = (currency: string, amount: number | string): string =>
  I18nService.t('common:displayPrice', { currency, value: displayAmount(currency, amount) });
