import type { Price } from '#/models/Price';
import type { ProductDetail } from '#/models/ProductDetail';
import { decimalsOf } from '#/utils/decimalsOf';

export interface InstalmentLine {
  readonly isPayLater: boolean;
  /** Of one payment; nothing when the backend has named none. */
  readonly amount?: string;
  readonly count: number;
}

/** "Rs. 1,299" is 1299: the point of the currency is no part of the number. */
const firstNumber = (text = '') => /\d[\d,]*(\.\d+)?/.exec(text)?.[0].replaceAll(',', '');

/** A whole dinar is too much to round to. */
const payLaterAmount = ({ value, currencyIso }: Price) =>
  String(decimalsOf(currencyIso) > 2 ? value : Math.round(value));

/** The offer under the price. Paying later goes before the banks' instalments. */
export function instalmentLineOf(
  { emiData, tabbyEmiData }: Pick<ProductDetail, 'emiData' | 'tabbyEmiData'>,
  shop: { readonly hasBankPlans: boolean; readonly hasPayLater: boolean },
): InstalmentLine | undefined {
  const { priceData, installmentsCount: count } = tabbyEmiData;
  if (shop.hasPayLater && tabbyEmiData.isEnableEmi)
    return { isPayLater: true, amount: priceData && payLaterAmount(priceData), count };
  if (shop.hasBankPlans && emiData.isEnableEmi)
    return { isPayLater: false, amount: firstNumber(emiData.priceData?.formattedValue), count };
  return undefined;
}
