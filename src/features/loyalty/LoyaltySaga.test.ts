import { holdNext } from '#/testing/connectPhone';
import { startBasket } from '#/testing/startBasket';
import { startShop } from '#/testing/startShop';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { plainGoods } from '../../../sandbox/cart/plainGoods';
import { ask } from '../ask';
import { CartSelector } from '../cart/CartSelector';
import { UserActions } from '../user/UserActions';
import { LoyaltyActions as A } from './LoyaltyActions';
import { LoyaltySelector as Select } from './LoyaltySelector';

afterEach(() => jest.restoreAllMocks());

test.each([true, false])(
  'a member’s record is fetched, and the wallet pass on an iPhone: %s',
  async (isIOS) => {
    const { store, sandbox, until } = await startShop();
    jest.spyOn(PlatformUtils, 'isIOS').mockReturnValue(isIOS);
    await ask(store.dispatch, (callback) => A.getLoyalty({ apiVersion: 'v3', callback }));
    expect(Select.loyalty(store.getState())?.pointsAvailable).toBe(2450);
    expect(await sandbox.requests('/v3/.*/loyalty$')).toMatchObject([{ body: { fields: 'FULL' } }]);
    await until((state) => !Select.loyaltyPassLoading(state));
    expect(Select.loyaltyPass(store.getState())?.loyaltyApplePassUrl.endsWith('.pkpass') ?? false).toBe(
      isIOS,
    );
  },
);

test('the programme’s countries and regions are read from their wrappers', async () => {
  const { store, until } = await startShop({ country: 'sa' });
  store.dispatch(A.getLoyaltyCountriesAndRegions());
  await until((state) => !Select.countryRegionsLoading(state));
  const lists = Select.countryRegions(store.getState());
  expect(lists?.preferredCountry.name).toBe('Saudi Arabia');
  expect(lists?.countries).toHaveLength(8);
  expect(lists?.regions.map(({ name }) => name)).toContain('Riyadh');
});

test('a record without its flags is a failure, and an empty answer takes no account’s place', async () => {
  const { store, sandbox } = await startShop();
  await sandbox.answer({ path: '/loyalty$', status: 200, body: { memberLinkingStatus: 'LINKED' } });
  expect(await ask(store.dispatch, (callback) => A.getLoyalty({ callback }))).toEqual({
    status: false,
    message: '',
  });
  store.dispatch(A.saveLoyaltyToLink({}));
  expect(store.getState().loyalty).toMatchObject({ loyalty: null, loyaltyToLink: null });
});

test('a record that is under way at sign-out is dropped', async () => {
  const { store } = await startShop();
  const record = holdNext('answer', /\/loyalty$/);
  const fetching = ask(store.dispatch, (callback) => A.getLoyalty({ callback }));
  await record.held;
  await ask(store.dispatch, (callback) => UserActions.logoutUser({ callback }));
  await record.letThrough();
  await fetching;
  expect(store.getState().loyalty).toMatchObject({ loyalty: null, error: { loyalty: null } });
});

test('unlinking needs a record, and then ends the link in hand whatever the programme says', async () => {
  const { store, sandbox } = await startShop();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const unlink = () => ask(store.dispatch, (callback) => A.clearLoyaltyToLink({ callback }));
  expect(await unlink()).toMatchObject({ status: false });
  expect(await sandbox.requests('resetLoyaltyCard')).toEqual([]);

  await ask(store.dispatch, (callback) => A.getLoyalty({ callback }));
  store.dispatch(A.saveLoyaltyToLink({ memberLinkingStatus: 'AUTHORIZATION_PENDING' }));
  await sandbox.answer({ path: 'resetLoyaltyCard', status: 200, body: { error: { reason: 'no' } } });
  expect(await unlink()).toMatchObject({ status: true });
  expect(store.getState().loyalty.loyaltyToLink).toBeNull();
});

test('the basket shows the points that the backend holds: spent, refused, taken back, answer lost or empty', async () => {
  const { store, sandbox, add, ids, basketAtRest } = await startBasket({ isCustomer: true });
  await add(plainGoods('orvellaae', 1)[0], 3);
  await basketAtRest();
  async function pay(redeemPoints?: number) {
    const outcome = await ask(store.dispatch, (onCallback) =>
      A.payWithLoyalty({ cartId: ids().cartId, redeemPoints, onCallback }),
    );
    await basketAtRest();
    return [outcome?.status, CartSelector.getBasketData(store.getState())?.loyaltyInfo.currentRedeemedPoints];
  }
  expect(await pay(200)).toEqual([true, 200]);
  expect(await pay(999_999)).toEqual([false, 200]);
  const refusal = { result: false, error: { reason: 'loyalty.partner.unreachable' } };
  await sandbox.answer({ path: 'redeemPoints', status: 200, body: refusal, times: 1 });
  expect(await pay(300)).toEqual([false, 200]);
  expect(await pay()).toEqual([true, 0]);
  await sandbox.answer({ path: 'redeemPoints', loseAnswer: true, times: 1 });
  expect(await pay(300)).toEqual([false, 300]);
  await sandbox.answer({ path: 'redeemPoints', status: 200, body: {}, times: 1 });
  expect(await pay(300)).toEqual([true, 300]);
});
