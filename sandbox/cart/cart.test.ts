import { findProduct } from '../catalogue/findProduct';
import { promotions } from '../catalogue/promotionOf';
import { random } from '../catalogue/random';
import { specialCode } from '../catalogue/specialProducts';
import { shopper } from '../customers';
import { TestPhone } from '../testPhone';
import type { cartAnswer } from './cartAnswer';
import { giftCards } from './offers';
import { plainGoods } from './plainGoods';

type Answer = ReturnType<typeof cartAnswer>;

async function openCart(site = 'orvellaae') {
  const phone = new TestPhone();
  await phone.signIn();
  const user = `/v2/${site}/en/users/${shopper.email}`;
  const { code } = (await phone.commerce('POST', `${user}/carts`)).body;
  const path = `${user}/carts/${code}`;
  return {
    phone,
    path,
    add: (code: string, qty = 1) => phone.commerce('POST', `${path}/entries`, { code, qty: String(qty) }),
    apply: (voucherId: string) => phone.commerce('POST', `${path}/vouchers`, { voucherId }),
    redeem: (redeemPoints: string) =>
      phone.commerce('POST', `${user}/loyalty/redeemPoints`, { cartId: code, redeemPoints }),
    read: async (): Promise<Answer> => (await phone.commerce('GET', path)).body,
  };
}

test.each([
  ['orvellaae', 2],
  ['karvelkw', 3],
  ['orvellain', 2],
])('a cart of %s adds up to the last coin', async (site, digits) => {
  const { phone, path, add, apply, redeem, read } = await openCart(site);
  const chance = random(site);
  const goods = [undefined, promotions.pair, promotions.extra].flatMap((it) => plainGoods(site, 2, it));
  for (const code of goods) await add(code, 1 + chance.below(3));
  await apply('save10');
  await apply('WELCOME');
  await redeem('333');
  const { number: cardNumber, pin } = giftCards[0];
  await phone.commerce('POST', `${path}/gift-card/apply`, {}, { cardNumber, pin });

  const cart = await read();
  const coins = (...prices: { value: number }[]) =>
    prices.reduce((sum, { value }) => sum + Math.round(value * 10 ** digits), 0);
  const deductions = [
    ...cart.appliedVouchersInfo.map(({ appliedValue }) => appliedValue),
    ...cart.appliedGiftCards.giftCards.map(({ amount }) => amount),
    cart.loyaltyDiscount,
  ];
  expect(deductions.map(({ value }) => value > 0)).toEqual([true, true, true, true]);
  expect(coins(...cart.entries.map(({ basePrice }) => basePrice))).toBe(
    coins(cart.subTotal, cart.productDiscounts),
  );
  expect(coins(cart.totalPrice, ...deductions)).toBe(coins(cart.subTotal, cart.deliveryCost));
  expect(cart.totalPrice.formattedValue).toMatch(new RegExp(`\\.\\d{${digits}}$`));
});

test('a promotion for two takes the pair and leaves the third piece outside, under the same number', async () => {
  const { add, read } = await openCart();
  const [first, second] = plainGoods('orvellaae', 2, promotions.pair);
  await add(first);
  await add(second, 2);
  expect((await read()).entries).toMatchObject([
    {
      promotionApplied: true,
      entries: [
        { entryNumber: 0, quantity: 1 },
        { entryNumber: 1, quantity: 1 },
      ],
    },
    { entryNumber: 1, quantity: 1, potentialPromotion: true },
  ]);
});

test('a sofa of each colour costs less, two of one colour do not', async () => {
  const { add, read } = await openCart('karvelae');
  const [olive, beige] = findProduct('ae', specialCode('karvel', 'large')).product.colors;
  await add(olive.code, 2);
  await add(beige.code);
  expect((await read()).entries).toMatchObject([
    {
      promotionApplied: true,
      entries: [
        { entryNumber: 0, quantity: 1 },
        { entryNumber: 1, quantity: 1 },
      ],
    },
    { entryNumber: 0, quantity: 1, potentialPromotion: false },
  ]);
});

test('what is only sold piece by piece is refused as a whole', async () => {
  const { add, read } = await openCart();
  expect((await add(specialCode('orvella', 'composite'))).status).toBe(400);
  expect((await read()).entries).toEqual([]);
});

test('a whole bundle costs its own price, and a piece beyond it the full one', async () => {
  const { add, read } = await openCart();
  const [head, partner] = (['bundle', 'bundlePartner'] as const).map((role) =>
    findProduct('ae', specialCode('orvella', role)),
  );
  await add(head.variant.code, 2);
  await add(partner.variant.sizes[0].code);
  expect((await read()).entries.map(({ totalPrice }) => totalPrice.value)).toEqual([
    head.product.specials?.bundle?.price,
    head.product.price,
  ]);
});

test('stock and the threshold hold over several additions, and a set goes in whole or not at all', async () => {
  const { phone, path, add, read } = await openCart();
  const [plenty, scarce, other] = plainGoods('orvellaae', 3);
  await phone.control('POST', '/stock', { code: scarce, level: 1 });
  await add(plenty, 10);
  await add(scarce);
  expect((await add(plenty)).error.message).toBe('cart.threshold.breach');
  expect((await add(scarce)).error.type).toBe('InsufficientStockError');

  const addToCartProductData = [other, scarce].map((productCode) => ({ productCode, quantity: 1 }));
  const set = `${path.replace('v2', 'v3')}/addProductsToCart`;
  expect((await phone.commerce('POST', set, {}, { addToCartProductData })).body.statusCode).toBe('noStock');
  expect((await read()).totalUnitCount).toBe(11);
});
