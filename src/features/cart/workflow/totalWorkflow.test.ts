/*
 * Runs the promo code, gift card and donation workers through a store against the sandbox backend
 * and judges them by what a screen would notice: the outcome told to the asker, and the basket's
 * total. Every test starts a basket of its own. The plain cases take the total beforehand, send a
 * change, await its callback and compare. The others lose, hold back or spoil an answer and then
 * check that the store still ends up with the basket the backend has.
 */
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { holdNext } from '#/testing/connectPhone';
import { startBasket } from '#/testing/startBasket';
import { charity, giftCards } from '../../../../sandbox/cart/offers';
import { plainGoods } from '../../../../sandbox/cart/plainGoods';
import type { Action } from '../../actionCreators';
import { ask } from '../../ask';
import type { Callback } from '../../Outcome';
import { CartActions as A } from '../CartActions';
import type { CartIds, CartRequest } from '../CartRequests';
import { CartSelector } from '../CartSelector';

// Takes the spies off analytics and fetch again; a fetch left mocked would break the next test's
// calls.
afterEach(() => jest.restoreAllMocks());

/**
 * The backend's basket is filled first and loaded afterwards, so store and sandbox agree before a
 * test notes its starting total.
 */
async function startFilled() {
  const { store, sandbox, ids, load, until, basketAtRest } = await startBasket();
  await sandbox.call('POST', '/carts/fill', { count: 3 });
  await load();
  const basket = () => CartSelector.getBasketData(store.getState());
  return {
    store,
    sandbox,
    basket,
    until,
    basketAtRest,
    total: () => basket()?.totalPrice.value ?? 0,
    // Resolves with the outcome that the worker tells its callback. `onCallback` is spread last,
    // so a request can replace the ids but not the callback being awaited.
    send: <P>(creator: (request: P & CartIds & { onCallback: Callback }) => Action, request: P) =>
      ask(store.dispatch, (onCallback) => creator({ ...ids(), ...request, onCallback })),
  };
}

test('a promo code comes off the total and goes back on, also one with a slash in it', async () => {
  const { send, total } = await startFilled();
  const tracked = jest.spyOn(AnalyticsActions, 'trackEvent');
  const before = total();
  const code = { voucherId: '24/7' };

  expect(await send(A.applyVouchers, code)).toEqual({ status: true, message: 'successfully added' });
  // Subtracting may leave a rounding remainder, so close is enough here. Once the code is out
  // again the total must be the very same number.
  expect(total()).toBeCloseTo(before - 10);
  expect(await send(A.applyVouchers, code)).toEqual({
    status: false,
    message: expect.stringMatching(/already/),
  });
  expect(await send(A.deleteVouchers, code)).toEqual({ status: true, message: 'successfully deleted' });
  expect(total()).toBe(before);
  expect(tracked.mock.calls.map(([{ eventAction }]) => eventAction)).toEqual([
    'coupon_applied_basket_success',
    'coupon_applied_basket_failed',
    'coupon_removed_basket_success',
  ]);
});

test('a promo code that another phone has taken out goes from here too', async () => {
  const { send, total, sandbox, basketAtRest } = await startFilled();
  const before = total();
  const code = { voucherId: 'SAVE10' };
  await send(A.applyVouchers, code);
  // The sandbox takes the code out but its answer is lost, so the store still shows a code that
  // the backend no longer has. The second deletion is then refused, and a refusal brings no basket
  // with it: the total can only come right through a reload.
  await sandbox.answer({ path: '/vouchers', loseAnswer: true, times: 1 });
  await send(A.deleteVouchers, code);
  expect(await send(A.deleteVouchers, code)).toMatchObject({ status: false });
  // The asker hears of the refusal before the reload is through, so the total is compared only
  // once the basket has settled.
  await basketAtRest();
  expect(total()).toBe(before);
});

test.each<[string, RegExp, (request: CartRequest) => Action]>([
  ['a promo code', /vouchers/, (of) => A.applyVouchers({ ...of, voucherId: 'SAVE10' })],
  [
    'a donation',
    /donate/,
    (of) => A.updateCharityDonation({ ...of, partnerPk: charity.pk, price: 10, isSelected: true }),
  ],
])('the late answer to %s does not hide what was added meanwhile', async (_, address, change) => {
  const { store, ids, add, shown } = await startBasket();
  const [dress, shoes] = plainGoods('orvellaae', 2);
  await add(dress);
  // Stops the shoes before they reach the backend. The change is then answered from a basket with
  // the dress alone, and that answer arrives after the shoes are in. Storing it as it stands would
  // drop them from the screen.
  const addition = holdNext('call', /entries/);
  const added = add(shoes);
  await addition.held;
  const answer = holdNext('answer', address);
  const changed = ask(store.dispatch, (onCallback) => change({ ...ids(), onCallback }));
  // The answer must exist before the addition goes on, or it could already include the shoes and
  // prove nothing.
  await answer.held;
  await addition.letThrough();
  await added;
  await answer.letThrough();
  expect(await changed).toMatchObject({ status: true });
  expect(await shown()).toEqual({ [dress]: 1, [shoes]: 1 });
});

test('no text for a promo code reaches past the codes', async () => {
  const { send, total } = await startFilled();
  const before = total();
  // Path steps, query separators, a bare percent sign, Arabic letters and half a surrogate pair,
  // on which `encodeURIComponent` throws. Left unescaped in a URL path, '../entries/0' would lead
  // to a basket line instead of a code.
  for (const voucherId of ['..', '../entries/0', 'A&voucherId=SAVE10', '%', 'خصم', '?#', '\ud83d', ''])
    for (const creator of [A.applyVouchers, A.deleteVouchers])
      expect(await send(creator, { voucherId })).toMatchObject({ status: false });
  expect(total()).toBe(before);
});

test.each([
  ['is empty', { status: 200 }, true, []],
  ['is lost', { loseAnswer: true }, false, ['SAVE10']],
  ['cannot be read', { body: { code: '1', entries: [{ quantity: 'two' }] } }, false, []],
])("the basket is the backend's when the answer to a promo code %s", async (_, rule, status, codes) => {
  const { store, sandbox, send, basket, basketAtRest } = await startFilled();
  await sandbox.answer({ path: '/vouchers', ...rule });
  // An empty answer counts as success although no code is in the basket afterwards; a lost one
  // counts as failure although SAVE10 is. In both cases the outcome alone would mislead, so the
  // basket itself is checked next.
  expect(await send(A.applyVouchers, { voucherId: 'SAVE10' })).toMatchObject({ status });
  await basketAtRest();
  expect(basket()).toMatchObject({ totalUnitCount: 3, appliedVoucherCodes: codes });
  // Searches the whole cart state as text, so a token buried inside a stored error or answer would
  // be found too.
  expect(JSON.stringify(store.getState().cart)).not.toContain('access_token');
});

test('a gift card pays its share', async () => {
  const { send, basket, total } = await startFilled();
  const before = total();
  const { number: cardNumber, pin } = giftCards[0];

  expect(await send(A.applyGiftCards, { data: { cardNumber, pin: '0000' } })).toEqual({
    status: false,
    message: 'Please enter a valid pin.',
  });
  await send(A.applyGiftCards, { data: { cardNumber, pin } });
  expect(total()).toBeCloseTo(before - 50);
  // A card is taken out by the id it has within the basket, not by its card number.
  await send(A.deleteGiftCards, { giftCardPId: basket()?.appliedGiftCards?.giftCards[0].id ?? '' });
  expect(total()).toBe(before);
});

test('a donation of an offered amount is added to the total; an offer that cannot be read is none', async () => {
  const { store, sandbox, send, total, until } = await startFilled();
  const before = total();
  // Spoils one answer only: 'five' is no number, so the first offer fails, while the second
  // request gets the sandbox's own.
  await sandbox.answer({ path: 'getpartnerdetails', body: { prices: [{ value: 'five' }] }, times: 1 });
  store.dispatch(A.getCharityDonation());
  // A failed offer leaves no details to wait for, so the end of loading is the signal.
  await until((state) => !CartSelector.getCharityDonationLoading(state));
  expect(CartSelector.getCharityDonationDetails(store.getState())).toBeUndefined();
  store.dispatch(A.getCharityDonation());
  await until(CartSelector.getCharityDonationDetails);
  const { pk = '', prices = [] } = CartSelector.getCharityDonationDetails(store.getState()) ?? {};

  await send(A.updateCharityDonation, { partnerPk: pk, price: prices[1].value, isSelected: true });
  expect(total()).toBeCloseTo(before + 10);
});

/**
 * Shared by two rows that end differently, which shows that `isByApp` decides how long a donation
 * may take, not the presence of a callback.
 */
const onCallback = () => undefined;

test.each([
  ['on the way back', true, { isByApp: true }],
  ['at the beginning of a visit', true, { isByApp: true, onCallback }],
  ['at a tap', false, { onCallback }],
])('a donation that is taken out %s, without an answer, is given up soon: %s', async (_, endsSoon, how) => {
  const { store } = await startFilled();
  // The first request hangs until it is aborted, and later ones fail at once. How soon `next` is
  // told therefore depends on how long the first donation keeps its turn.
  const request = jest
    .spyOn(globalThis, 'fetch')
    .mockRejectedValue(new Error('No line'))
    .mockImplementationOnce(
      (_url, { signal } = {}) =>
        new Promise((_answer, fail) => {
          signal?.addEventListener('abort', () => fail(new Error('Aborted')));
        }),
    );
  // `setImmediate` stays real because the loop below waits on it; faked, it would never fire and
  // the test would hang.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  const donation = { cartId: '7', partnerPk: charity.pk, price: 10, isSelected: false };
  store.dispatch(A.updateCharityDonation({ ...donation, ...how }));
  const next = jest.fn();
  store.dispatch(A.updateCharityDonation({ ...donation, onCallback: next }));
  // The clock may move only after the first request has left, when its time limit is already
  // running.
  while (request.mock.calls.length === 0) await new Promise(setImmediate);
  await jest.advanceTimersByTimeAsync(10_000);
  // After 10 seconds the app's own removal has given up its turn, while one from a tap still holds
  // it. By 70 seconds both have ended, and `next` has been told exactly once.
  expect(next).toHaveBeenCalledTimes(endsSoon ? 1 : 0);
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
  expect(next).toHaveBeenCalledTimes(1);
});
