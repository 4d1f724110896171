/*
 * Runs the account workflows against a started shop with a sandbox for a backend. Each test
 * dispatches actions, waits for the state or for a callback through `ask`, and then reads the
 * result with the selectors. The cases centre on what is left after a lost answer, a refusal, a
 * newer request or a change of customer.
 */
import { startShop } from '#/testing/startShop';
import { ask } from '../ask';
import { UserActions } from './UserActions';
import { UserSelector } from './UserSelector';

test('the wallet comes with its statement', async () => {
  const { store, sandbox, until } = await startShop();
  store.dispatch(UserActions.fetchWallet());
  await until(({ user }) => user.transactionHistory);
  // One dispatch makes two requests, because a fetched wallet asks for its transactions in turn.
  expect((await sandbox.requests('[wW]allet')).map(({ status }) => status)).toEqual([200, 200]);
});

test('another address becomes the default one', async () => {
  const { store, until } = await startShop();
  // A function, so that each use reads the state of that moment.
  const addresses = () => UserSelector.getUserAddresses(store.getState());
  await ask(store.dispatch, (onCallback) => UserActions.fetchUserAddresses({ onCallback }));
  const other = addresses().find((address) => !address.isDefaultAddress)?.id;

  store.dispatch(UserActions.setDefaultAddress(other));
  await until(() => addresses().find((address) => address.isDefaultAddress)?.id === other);
  expect(addresses().filter((address) => address.isDefaultAddress)).toHaveLength(1);
});

// A lost answer hides a change that the backend did make, so the address ends up as the default. A
// 400 means nothing was changed. In both cases the list fetched afterwards decides.
test.each([
  ['is lost', { loseAnswer: true }, true],
  ['is a refusal', { status: 400 }, false],
])("when the answer to a new default address %s, the list is the backend's", async (_, answer, isChanged) => {
  const { store, sandbox, until } = await startShop();
  const fetched = ask(store.dispatch, (onCallback) => UserActions.fetchUserAddresses({ onCallback }));
  await fetched;
  const other = UserSelector.getUserAddresses(store.getState()).find(
    ({ isDefaultAddress }) => !isDefaultAddress,
  );
  await sandbox.answer({ method: 'PATCH', path: '/addresses/', ...answer });
  await sandbox.forgetRequests();
  store.dispatch(UserActions.setDefaultAddress(other?.id));
  // Waits for the new fetch to begin before waiting for its end. The loader is still false right
  // after the dispatch, so the second wait alone would pass at once.
  await until((state) => UserSelector.userAddressesLoading(state));
  await until((state) => !UserSelector.userAddressesLoading(state));
  expect(UserSelector.getAddressById(store.getState(), other?.id ?? '')?.isDefaultAddress).toBe(isChanged);
});

test.each([
  ['a list on show stays', true, ''],
  ['a list that never came can be retried', false, expect.stringMatching(/./)],
])('where even the look after a failed change fails, %s', async (_, isOnShow, error) => {
  const { store, sandbox, until } = await startShop();
  if (isOnShow) await ask(store.dispatch, (onCallback) => UserActions.fetchUserAddresses({ onCallback }));
  // Names no method, so the added address and the look that follows it are both refused.
  await sandbox.answer({ path: '/addresses', status: 400 });
  await ask(store.dispatch, (onCallback) => UserActions.addUserAddress({ data: {}, onCallback }));
  await until((state) => !UserSelector.userAddressesLoading(state));
  expect(UserSelector.userAddressesErrorMessage(store.getState())).toEqual(error);
});

test('whoever asks is told when a newer request takes the place of theirs', async () => {
  const { store } = await startShop();
  const fetchCards = () => ask(store.dispatch, (onCallback) => UserActions.fetchUserPayment({ onCallback }));
  // The first caller's promise settles with undefined when the second fetch replaces it, and does
  // not hang.
  expect(await Promise.all([fetchCards(), fetchCards()])).toMatchObject([undefined, { status: true }]);
});

test.each([
  ['the same customer with a new token', { access_token: 'renewed' }, true],
  ['another customer', { username: 'other@shop.example' }, undefined],
])('an answer that finds %s', async (_, change, status) => {
  const { store } = await startShop();
  const outcome = ask(store.dispatch, (onCallback) => UserActions.fetchUserPayment({ onCallback }));
  // Dispatched while the cards are still on their way. A new `access_token` for the same username
  // leaves the answer valid, while another username makes it void, so the caller gets no status.
  store.dispatch(UserActions.loginUserSuccess({ ...UserSelector.getToken(store.getState()), ...change }));
  expect((await outcome)?.status).toBe(status);
});
