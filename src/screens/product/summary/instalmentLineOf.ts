import type { Price } from '#/models/Price';
import type { ProductDetail } from '#/models/ProductDetail';
import type { TabbyEmiDetails } from '#/models/TabbyEmiDetails';
import { decimalsOf } from '#/utils/decimalsOf';

export interface InstalmentLine {
  readonly isPayLater: boolean;
  /** Of one payment; nothing when the backend has named none. */
  readonly amount?: string;
  readonly count: number;
}

/** "Rs. 1,299" is 1299: the point of the currency is no part of the number. */
const firstNumber = (text = '') => /\d[\d,]*(\.\d+)?/.exec(text)?.[0].replaceAll(',', '');

/** An equal part of the price on show. A whole dinar is too much to round to. */
function payLaterAmount({ known, currencyIso }: Price, { priceData, installmentsCount }: TabbyEmiDetails) {
  const value = known && installmentsCount > 0 ? known / installmentsCount : (priceData?.value ?? 0);
  return String(decimalsOf(currencyIso) > 2 ? value : Math.round(value));
}

/** The offer under the price. Paying later goes before the banks' instalments. */
export function instalmentLineOf(
  { price, emiData, tabbyEmiData }: Pick<ProductDetail, 'price' | 'emiData' | 'tabbyEmiData'>,
  shop: { readonly hasBankPlans: boolean; readonly hasPayLater: boolean },
): InstalmentLine | undefined {
  const { installmentsCount: count } = tabbyEmiData;
  if (shop.hasPayLater && tabbyEmiData.isEnableEmi)
    return { isPayLater: true, amount: payLaterAmount(price, tabbyEmiData), count };
  if (shop.hasBankPlans && emiData.isEnableEmi)
    return { isPayLater: false, amount: firstNumber(emiData.priceData?.formattedValue), count };
  return undefined;
}
