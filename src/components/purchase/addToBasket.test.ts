import { CommonActions } from '#/events/CommonActions';
import { NetworkActions } from '#/events/NetworkActions';
import { startBasket } from '#/testing/startBasket';
import { plainGoods } from '../../../sandbox/cart/plainGoods';
import { addToBasket } from './addToBasket';

const [code] = plainGoods('orvellaae', 1);

test('without a basket, as after a start on a broken line, one is made', async () => {
  const { store, shown, ids } = await startBasket();
  store.dispatch(CommonActions.resetUserState());
  expect(ids().cartId).toBe('');
  expect(await addToBasket(store, { code, quantity: 1 })).toEqual({});
  expect(await shown()).toEqual({ [code]: 1 });
});

test('an addition whose answer was lost with the line shows once the line is back', async () => {
  const { store, shown } = await startBasket();
  const setLine = (isConnected: boolean) => store.dispatch(NetworkActions.networkChange({ isConnected }));
  const send = globalThis.fetch;
  const line = jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, request) => {
    const answer = await send(address, request);
    if (!String(address).includes('/entries')) return answer;
    setLine(false);
    throw new Error('Network request failed');
  });
  expect(await addToBasket(store, { code, quantity: 1 })).toHaveProperty('refusal');
  line.mockRestore();
  expect(await shown()).toEqual({});
  setLine(true);
  expect(await shown()).toEqual({ [code]: 1 });
});
