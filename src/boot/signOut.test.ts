import { NetworkActions } from '#/events/NetworkActions';
import { HomeSelector } from '#/features/home/HomeSelector';
import { UserSelector } from '#/features/user/UserSelector';
import { startShop } from '#/testing/startShop';
import { signOut } from './signOut';

test('a sign-out without a line takes the customer away at once; guest and shop come with the line', async () => {
  const { store, until } = await startShop();
  store.dispatch(NetworkActions.networkChange({ isConnected: false }));
  expect(await signOut(store)).toBe(true);
  expect(UserSelector.getToken(store.getState())).toBeUndefined();

  store.dispatch(NetworkActions.networkChange({ isConnected: true }));
  await until((state) => UserSelector.getToken(state)?.user_type === 'guest');
  await until(HomeSelector.getNavigationData.record);
  await until((state) => state.home.emptySlotMessages.page);
});
