import { isSameAmount } from '#/utils/isSameAmount';
import { sumOfAmounts } from '#/utils/sumOfAmounts';
import type { BillingDetails } from './models/BillingDetails';

type Told = readonly (string | number | undefined)[];

/** What a shopper agrees on with an order, in the order in which a difference is told. */
const facts = {
  delivery: ({ cart }) => [cart?.deliveryMode && kindOf(cart.deliveryMode.code)],
  place: ({ cart, collectionPoint }) => [
    collectionPoint.storeDisplayName,
    cart?.entries[0]?.collectedAt.storeDisplayName,
  ],
  /** By what it says: its id may change. */
  address({ cart }) {
    const address = cart?.deliveryAddress;
    return (
      address && [
        address.firstName,
        address.phoneNumber,
        address.addressLine1,
        address.addressLine2,
        address.postalCode,
        address.town,
        address.region.isoCode,
        address.area.code,
      ]
    );
  },
  slot({ cart }) {
    const types = cart?.conceptSpecificCalculatedDeliveryCost.map(({ deliveryType }) => deliveryType) ?? [];
    return types.every(isTold) ? [types.sort().join()] : [];
  },
  goods: ({ cart }) => [
    cart?.entries
      .flatMap(({ items }) => items)
      .map(({ productCode, quantity }) => `${quantity} ${productCode}`)
      .sort()
      .join(),
  ],
  /** Without an amount it pays nothing. With it the total may change: a fee for cash, a card's discount. */
  mode: ({ cart, selectedPayMode }) => (cart?.totalPrice.known === 0 ? [] : [selectedPayMode]),
  total: ({ cart }) => [cart?.totalPrice.known],
} satisfies Record<string, (billing: BillingDetails) => Told | undefined>;

export type OrderFact = keyof typeof facts;

/** Standard delivery has a code of its own where it is free. */
const kindOf = (mode: string): string =>
  ['pickup', 'sameday-shipping'].find((kind) => kind === mode) ?? 'home';

const isTold = (value: string | number | undefined): boolean => value !== undefined && value !== '';

const destination: readonly OrderFact[] = ['delivery', 'place', 'address'];
/** What the shipping step has settled, and can settle again. */
export const deliveryFacts: readonly OrderFact[] = [...destination, 'slot'];

/** What pays beside the chosen way. Where it covers the whole order, the total tells nothing of it. */
const deductions = ({ cart }: BillingDetails): readonly number[] => [
  cart?.totalWalletRedeemAmount.value ?? 0,
  cart?.loyaltyDiscount.value ?? 0,
  sumOfAmounts(cart?.appliedGiftCards?.giftCards.map(({ amount }) => amount?.value ?? 0) ?? []),
];

/**
 * The first fact in which two answers differ. An answer may leave much out: that is no difference. The
 * destination is held against what was handed over: on the screen may be what another phone has chosen since.
 */
export function differenceBetween(
  shown: BillingDetails,
  found: BillingDetails,
  handedOver = shown,
): OrderFact | undefined {
  const currency = found.cart?.totalPrice.currencyIso ?? '';
  const isSame = (one: Told[number], other: Told[number]) =>
    typeof one === 'number' && typeof other === 'number' ? isSameAmount(one, other, currency) : one === other;
  const different = (Object.keys(facts) as OrderFact[]).find((fact) => {
    const told = facts[fact](found) ?? [];
    const before = facts[fact](destination.includes(fact) ? handedOver : shown) ?? [];
    return told.some(
      (value, place) => isTold(value) && isTold(before[place]) && !isSame(value, before[place]),
    );
  });
  const seen = deductions(shown);
  const spendsMore =
    found.cart?.totalPrice.known === 0 &&
    deductions(found).some((amount, place) => amount > seen[place] && !isSame(amount, seen[place]));
  return different ?? (spendsMore ? 'total' : undefined);
}
