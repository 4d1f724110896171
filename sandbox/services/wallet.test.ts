import { shopper } from '../customers';
import { fateOf } from '../orders/Fate';
import { pastOrders } from '../orders/pastOrders';
import { refundOf } from '../orders/refundOf';
import { price } from '../price';
import { SandboxState } from '../state';
import { conceptsOf } from '../storefront';
import { wallets } from './wallet';

const sites = Object.entries(conceptsOf).flatMap(([country, concepts]) =>
  concepts.map((concept) => [concept, country]),
);

test.each(sites)('in %s %s, the credit statement tells what the orders tell', (concept, country) => {
  const state = new SandboxState();
  const told = state
    .part(pastOrders)(shopper.email, concept + country)
    .flatMap((order) => {
      const { money, credit } = order.bill;
      const back = refundOf(order, [...fateOf(order, state).changes]).toCredit;
      return [
        { order: order.code, type: 'CREDIT', amount: money.price(back).value },
        { order: order.code, type: 'DEBIT', amount: money.price(credit.taken).value },
      ].filter(({ amount }) => amount > 0);
    });
  const listed = state
    .part(wallets)(shopper.email, country)
    .map(({ order, type, amount }) => ({ order, type, amount: price(country, amount).value }));
  expect(listed).toEqual(told);
});
