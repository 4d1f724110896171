import { startShop } from '#/testing/startShop';
import { logger } from '#/utils/logger';
import { examplesOf } from '../../../sandbox/catalogue/examplesOf';
import { shopper } from '../../../sandbox/customers';
import { UserActions } from './UserActions';
import { UserSelector } from './UserSelector';

test('offers again what the customer bought, and hides the rail when the search fails', async () => {
  const { store, sandbox, until } = await startShop();
  store.dispatch(UserActions.fetchBuyAgainProducts());
  await until(({ user }) => user.buyAgainProducts?.length !== 0);
  const codes = UserSelector.getBuyAgainProducts(store.getState())?.products.map(({ code }) => code) ?? [];
  expect(codes.length).toBeGreaterThan(0);
  expect(examplesOf('purchases', shopper.email, 'orvellaae', 8)).toEqual(expect.arrayContaining(codes));

  jest.spyOn(logger, 'error').mockImplementation(() => {});
  await sandbox.answer({ path: '/queries', status: 503 });
  store.dispatch(UserActions.fetchBuyAgainProducts());
  await until(({ user }) => user.buyAgainProducts === null);
});
