import { line } from '#/testing/cartRecords';
import { holdNext } from '#/testing/connectPhone';
import { startShop } from '#/testing/startShop';
import { ask } from '../ask';
import { OrderActions } from './OrderActions';
import { OrderSelector } from './OrderSelector';

type Success = { readonly success: boolean };

async function shop() {
  const started = await startShop();
  const { dispatch, getState } = started.store;
  return {
    ...started,
    shown: () => OrderSelector.orderDetailsData(getState()),
    open: (orderId: string) =>
      ask<Success>(dispatch, (onCallback) => OrderActions.getOrderDetails({ orderId, onCallback })),
  };
}

test('a history that cannot be read leaves the one before, with a message', async () => {
  const { store, sandbox, until } = await shop();
  const load = async (body: object) => {
    await sandbox.answer({ path: 'refineOrders', status: 200, body, times: 1 });
    store.dispatch(OrderActions.getOrderHistory({ currentPage: 1, orderRefineCode: '6', pageSize: 500 }));
    await until((state) => !OrderSelector.orderHistoryLoading(state));
  };
  await load({ selectedMonthInterval: '6' });
  await load({ orderHistoryDataList: [] });
  expect(OrderSelector.orderHistoryDataList(store.getState())).toMatchObject({ selectedMonthInterval: '6' });
  expect(OrderSelector.orderHistoryErrorMessage(store.getState())).not.toBe('');
  expect((await sandbox.requests('refineOrders'))[0].query).toMatchObject({
    orderRefineCode: '6',
    pageSize: '500',
  });
});

test.each([[undefined], [[]], [{}]])('the empty answer %j is an order with defaults', async (body) => {
  const { sandbox, open, shown } = await shop();
  await sandbox.answer({ path: 'orders/7', status: 200, body });
  expect(await open('7')).toEqual({ success: true });
  expect(shown()).toMatchObject({ code: ' ', entries: [] });
});

test('a refused cancellation keeps the order, unless that has gone on; one that is taken replaces it, whatever became of the answer', async () => {
  const { store, sandbox, open, shown } = await shop();
  const order = (code: string, second = code) => ({
    code: '7',
    entries: [
      line('a', 'nimbra', { entryNumber: 0, status: { code } }),
      line('b', 'nimbra', { entryNumber: 1, status: { code: second } }),
    ],
  });
  const data = { returnCancelDataList: ['0', '1'].map((entryNumber) => ({ entryNumber, qty: '1' })) };
  const cancel = async (answer: object) => {
    await sandbox.answer({ path: 'createCancelReturn', times: 1, ...answer });
    const outcome = await ask<Success>(store.dispatch, (onCallback) =>
      OrderActions.createCancelReturnForOrder({ orderId: '7', isReturn: false, data, onCallback }),
    );
    return [outcome?.success, shown()?.entries[0].statusValue];
  };
  const hold = (...codes: Parameters<typeof order>) =>
    sandbox.answer({ method: 'GET', path: 'orders/7', status: 200, body: order(...codes) });
  await hold('CE');
  await open('7');
  expect(await cancel({ status: 400 })).toEqual([false, 'CE']);
  const refused = { code: '7', returnCancelResponse: { success: false } };
  expect(await cancel({ status: 200, body: refused })).toEqual([false, 'CE']);
  expect(await cancel({ status: 200, body: {} })).toEqual([false, 'CE']);
  expect(await cancel({ status: 200, body: { ...order('CI'), errors: [{}] } })).toEqual([false, 'CE']);
  expect(await cancel({ status: 200, body: order('CI') })).toEqual([true, 'CI']);
  await sandbox.answerAsUsual();
  await hold('C', 'CE');
  expect(await cancel({ drop: true })).toEqual([false, 'C']);
  await sandbox.answerAsUsual();
  await hold('C');
  expect(await cancel({ drop: true })).toEqual([true, 'C']);

  const [{ query, body }] = await sandbox.requests('createCancelReturn');
  expect(query).toEqual({ appId: expect.any(String), fields: 'DEFAULT', isReturn: 'false' });
  expect(body).toEqual(data);
});

test.each([
  [{ status: 'SUCCESS' }, true, true],
  [{ status: 'FAILED' }, false, true],
  [undefined, false, false],
])('the answer %j means %s for a rating and %s for a gift card’s e-mail', async (body, isRated, isSent) => {
  const { store, sandbox } = await shop();
  await sandbox.answer({ path: 'nps/captureRating|order/7/resendActivationEmail/0', status: 200, body });
  expect(
    await ask<boolean>(store.dispatch, (onCallback) =>
      OrderActions.submitNPSDetails({ details: {}, onCallback }),
    ),
  ).toBe(isRated);
  expect(
    await ask<Success>(store.dispatch, (onCallback) =>
      OrderActions.resendGiftCardActivationEmail({ orderCode: '7', cartEntryNumber: '0', onCallback }),
    ),
  ).toEqual({ success: isSent });
});

test('the last score that a shopper gives is the last to arrive', async () => {
  const { store, sandbox } = await shop();
  const first = holdNext('call', /captureRating/);
  const give = (npsRating: number) =>
    ask<boolean>(store.dispatch, (onCallback) =>
      OrderActions.submitNPSDetails({ details: { npsRating, orderCode: '7' }, onCallback }),
    );
  const given = Promise.all([give(10), give(7)]);
  await first.letThrough();
  await given;
  expect(await sandbox.call('GET', '/ratings')).toMatchObject([{ npsRating: 10 }, { npsRating: 7 }]);
});
