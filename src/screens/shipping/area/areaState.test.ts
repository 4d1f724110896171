import { ask } from '#/features/ask';
import { CartActions } from '#/features/cart/CartActions';
import { CartSelector } from '#/features/cart/CartSelector';
import { DeliverySlot } from '#/features/shipping/models/DeliverySlot';
import { Price } from '#/models/Price';
import { startBasket } from '#/testing/startBasket';
import { plainGoods } from '../../../../sandbox/cart/plainGoods';
import { type AreaEvent, areaReducer, noArea } from './areaState';

test('a new area starts without slot and speed, and a late cost for the old one changes nothing', () => {
  const [old, next] = ['AE-DU-1', 'AE-AZ-1'].map((code) => ({ code, region: code.slice(0, 5) }));
  const events: AreaEvent[] = [
    { type: 'entered', area: old, sameDay: 'loading' },
    { type: 'picked', tapped: { day: new DeliverySlot('2099-03-05') } },
    { type: 'speedChanged' },
    { type: 'entered', area: next, sameDay: 'loading' },
    { type: 'sameDayAnswered', area: next },
    { type: 'sameDayAnswered', area: old, cost: new Price('AED', '', '', 25) },
  ];
  expect(events.reduce(areaReducer, noArea)).toEqual({ ...noArea, area: next, sameDay: 'refused' });
});

test('only a refusal makes an area unreachable, and new days leave the chosen slot alone', () => {
  const area = { code: 'AE-DU-1', region: 'AE-DU' };
  const tapped = { day: new DeliverySlot('2099-03-05') };
  const after = (isRefusal: boolean) =>
    (
      [
        { type: 'entered', area, sameDay: 'refused' },
        { type: 'picked', tapped },
        { type: 'slotsAsked' },
        { type: 'slotsFailed', message: 'Offline', isRefusal },
      ] satisfies AreaEvent[]
    ).reduce(areaReducer, noArea);
  expect(after(false)).toMatchObject({ slots: 'failed', wasEverRefused: false, tapped });
  expect(after(true)).toMatchObject({ slots: 'refused', wasEverRefused: true });
});

test.each([
  ['estimate', CartActions.getDeliveryEstimate],
  ['slots', CartActions.getSlots],
])(
  'a request for the %s of an area is dropped for that of the next, and for a new checkout',
  async (_, action) => {
    const { store, ids, add } = await startBasket();
    await add(plainGoods('orvellaae', 1)[0]);
    const about = (area: string) =>
      ask(store.dispatch, (onCallback) => action({ ...ids(), area, region: 'AE-DU', onCallback }));
    expect(await Promise.all([about('AE-DU-1'), about('AE-DU-2')])).toMatchObject([
      undefined,
      { status: true },
    ]);

    const overtaken = about('AE-DU-3');
    await ask(store.dispatch, (onCallback) => CartActions.getShippingDetails({ ...ids(), onCallback }));
    expect(await overtaken).toBeUndefined();
    expect(CartSelector.getSlotsLoading(store.getState())).toBe(false);
  },
);
