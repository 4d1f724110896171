import type { Bill } from '../cart/billOf';
import type { Cart } from '../cart/Cart';
import { textOf } from '../data/countries';
import { addressAnswer } from '../services/addresses';
import type { Language } from '../storefront';
import { largeItems } from './largeItems';

const names = {
  'standard-shipping': textOf('Standard delivery|التوصيل العادي'),
  'free-shipping': textOf('Standard delivery|التوصيل العادي'),
  'sameday-shipping': textOf('Same-day delivery|التوصيل في اليوم نفسه'),
  pickup: textOf('Click & Collect|الاستلام من المتجر'),
};

function modeOf({ handover }: Cart, { deliveryCost }: Bill): keyof typeof names {
  if (handover?.kind === 'collect') return 'pickup';
  if (handover?.isSameDay) return 'sameday-shipping';
  return deliveryCost > 0 ? 'standard-shipping' : 'free-shipping';
}

/** The delivery cost in its shares: that of the large items, once it is settled, and that of all else. */
function sharesOf(cart: Cart, { money, deliveryCost }: Bill) {
  const share = (chargedConcept: string, coins: number, isExpress = false) => ({
    chargedConcept,
    deliveryCost: money.price(coins),
    deliveryType: `torvane-${cart.country}-${isExpress ? 'express' : 'free'}`,
  });
  const { handover } = cart;
  const brand = largeItems.brandOf(cart);
  if (!brand || handover?.kind !== 'home') return [share('NON_RBD', deliveryCost)];
  const scheduled = money.ofDirhams(handover.charge);
  return [
    share(`${brand}-RBD`, scheduled, handover.slot?.isExpress),
    ...(largeItems.areAll(cart) ? [] : [share('NON_RBD', deliveryCost - scheduled)]),
  ];
}

/** What a line tells of the place where it is collected. */
export function collectedAt({ handover }: Cart, language: Language) {
  if (handover?.kind !== 'collect') return {};
  const { shop, station } = handover;
  const named = shop
    ? { name: shop.name, title: shop.title }
    : station && { name: station.id, title: station.name };
  return (
    named && {
      deliveryPointOfService: { name: named.name, displayName: named.title[language], isClickCollect: true },
    }
  );
}

/** What a cart tells of its delivery. */
export function deliveryAnswer(cart: Cart, bill: Bill, language: Language) {
  const code = modeOf(cart, bill);
  const deliveryCost = bill.money.price(bill.deliveryCost);
  return {
    deliveryCost,
    deliveryMode: { code, name: names[code][language], deliveryCost },
    samedayDeliveryOrder: code === 'sameday-shipping',
    conceptSpecificCalculatedDeliveryCost: sharesOf(cart, bill),
    ...(cart.handover?.kind === 'home' && {
      deliveryAddress: addressAnswer(cart.handover.address, cart.country, language),
    }),
    ...(cart.handover?.kind === 'collect' && {
      deliveryAddress: {
        firstName: cart.handover.contact.customerName,
        email: cart.handover.contact.email,
        cellphone: cart.handover.contact.mobileNumber,
      },
    }),
  };
}
