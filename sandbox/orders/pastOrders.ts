import { type Bill, billOf } from '../cart/billOf';
import type { Cart } from '../cart/Cart';
import { plainGoods } from '../cart/plainGoods';
import { promotions } from '../catalogue/promotionOf';
import { shopper } from '../customers';
import { shopsOf } from '../data/stores';
import { isCardMode } from '../payment/Payment';
import { perCustomer } from '../perCustomer';
import { addressBooks } from '../services/addresses';
import { cardBoxes } from '../services/cards';
import type { SandboxState } from '../state';
import { type Storefront, storefrontOfSite } from '../storefront';
import { daysAgo } from '../time';
import { exampleRecipes, type Recipe } from './exampleRecipes';
import { fateOf } from './Fate';
import type { PlacedOrder } from './PlacedOrder';

export const exampleOrder = (name: keyof typeof exampleRecipes): string => String(exampleRecipes[name][0]);

/** A bill's own credit is what the customer has now. */
function paidWithCredit(bill: Bill, dirhams = 0): Bill {
  const taken = bill.money.ofDirhams(dirhams);
  return { ...bill, credit: { ...bill.credit, taken }, total: bill.total - taken };
}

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
      giftCards: recipe.giftCard ? [{ number: `6${number}`, pin: '', balance: recipe.giftCard }] : [],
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
      bill: paidWithCredit(billOf(cart, state), recipe.credit),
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
    return Object.values(exampleRecipes).map(([code, recipe]) => make(code, recipe));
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
