import { billOf } from '../cart/billOf';
import type { Cart } from '../cart/Cart';
import { plainGoods } from '../cart/plainGoods';
import { promotions } from '../catalogue/promotionOf';
import { shopper } from '../customers';
import { shopsOf } from '../data/stores';
import { cash, isCardMode } from '../payment/Payment';
import { perCustomer } from '../perCustomer';
import { addressBooks } from '../services/addresses';
import { cardBoxes } from '../services/cards';
import type { SandboxState } from '../state';
import { type Storefront, storefrontOfSite } from '../storefront';
import { daysAgo } from '../time';
import { fateOf, type LineChange } from './Fate';
import type { PlacedOrder } from './PlacedOrder';

interface Recipe {
  readonly daysAgo: number;
  readonly lines: number;
  readonly step: number;
  readonly changes?: readonly (LineChange | undefined)[];
  readonly mode?: string;
  readonly hasBundle?: boolean;
  readonly isCollected?: boolean;
  readonly eGiftCards?: Cart['eGiftCards'];
  readonly facts?: Partial<PlacedOrder>;
}

const eGiftCards = [
  {
    recipientName: 'Maya Haddad',
    recipientEmail: 'maya@example.com',
    message: 'Happy birthday!',
    fulfillmentStatus: 'FULFILLED',
    dirhams: 200,
  },
  {
    recipientName: 'Sami Haddad',
    recipientEmail: 'sami@example.com',
    message: '',
    fulfillmentStatus: 'IN_PROGRESS',
    dirhams: 100,
  },
];

/** One order in each state. The codes from 1200345 down, in steps of 111, are those of the credit statement. */
const examples = {
  verifying: [1200420, { daysAgo: 0.02, lines: 1, step: 0, facts: { status: 'ON_VALIDATION' } }],
  awaitingCode: [1200410, { daysAgo: 0.3, lines: 2, step: 0, mode: cash, facts: { awaitsCode: true } }],
  processing: [1200400, { daysAgo: 1, lines: 2, step: 1, hasBundle: true }],
  shipped: [1200390, { daysAgo: 2, lines: 5, step: 2, mode: 'PAYPAL' }],
  readyToCollect: [1200380, { daysAgo: 2.5, lines: 1, step: 2, isCollected: true }],
  partlyReturned: [1200345, { daysAgo: 7, lines: 2, step: 3, mode: cash, changes: ['R'] }],
  delivered: [1200234, { daysAgo: 12, lines: 3, step: 3 }],
  collected: [1200200, { daysAgo: 16, lines: 2, step: 3, isCollected: true }],
  giftCards: [1200150, { daysAgo: 21, lines: 0, step: 3, eGiftCards }],
  cancelled: [1200123, { daysAgo: 48, lines: 2, step: 0, changes: ['C', 'C'] }],
  old: [1200012, { daysAgo: 75, lines: 1, step: 3 }],
  returned: [1199901, { daysAgo: 160, lines: 1, step: 3, changes: ['R'] }],
  oldest: [1199790, { daysAgo: 400, lines: 4, step: 3, mode: cash }],
} satisfies Record<string, readonly [code: number, recipe: Recipe]>;

export const exampleOrder = (name: keyof typeof examples): string => String(examples[name][0]);

/** Gives what makes the example customer's orders in this shop. */
function orderMaker(storefront: Storefront, state: SandboxState) {
  const { site, country, concept } = storefront;
  const owner = shopper.email;
  const goods = plainGoods(site, 40);
  const pair = plainGoods(site, 2, promotions.pair);
  // Fresh books: the past does not change when the customer edits an address or removes a card.
  const [address] = addressBooks()(owner, country);
  const [card] = cardBoxes()(owner);
  const [shop] = shopsOf(country, concept);
  const contact = { customerName: address.firstName, email: owner, mobileNumber: address.cellphone };

  return (number: number, { mode = 'CREDIT_CARD', ...recipe }: Recipe): PlacedOrder => {
    const codes = Array.from(
      { length: recipe.lines },
      (_, place) => goods[(number * 7 + place) % goods.length],
    );
    const cart: Cart = {
      code: `past-${number}`,
      guid: `past-${number}`,
      owner,
      country,
      lines: [...codes, ...(recipe.hasBundle ? pair : [])].map((code, place) => ({
        code,
        quantity: place === 1 ? 2 : 1,
      })),
      promoCodes: [],
      giftCards: [],
      points: 0,
      donation: 0,
      ...(recipe.eGiftCards && {
        eGiftCards: recipe.eGiftCards,
        sender: { firstName: address.firstName, email: owner, cellphone: address.cellphone },
      }),
      handover:
        recipe.isCollected && shop
          ? { kind: 'collect', shop, contact, charge: 0 }
          : { kind: 'home', address, isSameDay: false, charge: 0 },
      payment: { mode, usesCredit: false },
    };
    const order: PlacedOrder = {
      code: String(number),
      storefront,
      placed: daysAgo(recipe.daysAgo),
      status: 'CREATED',
      cart,
      bill: billOf(cart, state),
      card: isCardMode(mode) ? card : undefined,
      email: owner,
      mobileNumber: address.cellphone,
      awaitsCode: false,
      ...recipe.facts,
    };
    const fate = fateOf(order, state);
    fate.step = recipe.step;
    for (const [place, change] of recipe.changes?.entries() ?? [])
      if (change) fate.changes.set(place, change);
    return order;
  };
}

/** What a customer ordered in a shop before the sandbox started, newest first. */
export const pastOrders = (state: SandboxState) =>
  perCustomer((customer, site) => {
    if (customer !== shopper.email) return [];
    const make = orderMaker(storefrontOfSite(site), state);
    return Object.values(examples).map(([code, recipe]) => make(code, recipe));
  });

/** Fills the example customer's past with delivered orders, an hour apart, until it holds so many. */
export function lengthenPast(site: string, count: number, state: SandboxState): void {
  const past = state.part(pastOrders)(shopper.email, site);
  const make = orderMaker(storefrontOfSite(site), state);
  while (past.length < count)
    past.push(
      make(1_100_000 - past.length, { daysAgo: 3 + past.length / 24, lines: 1 + (past.length % 5), step: 3 }),
    );
}
