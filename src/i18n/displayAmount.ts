import { StringUtils } from '#/utils/StringUtils';
import { decimalsIn } from './decimalsIn';

/** "12", "1,299.50" or, in dinars, "12.500". What is more than a number, such as "10-20", stays as it is. */
export function displayAmount(currency: string, amount: number | string): string {
  if (!/^\d+(,\d{3})*(\.\d+)?$/.test(String(amount))) return String(amount);
  const bare = String(amount).replaceAll(',', '');
  return StringUtils.priceValidator(StringUtils.numberWithCommas(bare, decimalsIn(currency)));
}
