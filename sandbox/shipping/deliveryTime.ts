import type { Cart } from '../cart/Cart';
import { type Text, textOf } from '../data/countries';
import { regions } from '../data/places';
import type { SandboxState } from '../state';
import { areaBook } from './areaBook';

/** Business days of the standard delivery, where it does not come on the next one. */
export const usualDays = '2-3';

/** The app has words for both. */
export const estimateCode = (isNextDay: boolean): string =>
  isNextDay ? 'torvane.non.karvel.nextday.delivery.message' : `prefix.standard${usualDays}`;

/** Until an address is settled, nothing sooner than usual is promised. */
export function comesNextDay({ handover, country }: Cart, state: SandboxState): boolean {
  const area = handover?.kind === 'home' && handover.address.area;
  return !!area && state.part(areaBook).find(country, area).isNextDay;
}

export const estimateOf = (cart: Cart, state: SandboxState) => estimateCode(comesNextDay(cart, state));

/** The same promise for somebody who may live anywhere in the country. */
export function deliveryTimeIn(country: string): Text {
  const best = regions.find((region) => region.country === country && region.areas.length > 0)?.name;
  return textOf(
    best
      ? `Standard delivery: next business day in ${best.en}, ${usualDays} business days elsewhere|التوصيل العادي: يوم العمل التالي في ${best.ar}، و\u2068${usualDays}\u2069 أيام عمل في بقية المناطق`
      : `Standard delivery: ${usualDays} business days|التوصيل العادي: \u2068${usualDays}\u2069 أيام عمل`,
  );
}
