import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { ConfigHelper } from '#/config/ConfigHelper';
import { ABTestSlotNode } from '#/features/recommendations/ABTestSlotNode';
import { ShippingDetails } from '#/features/shipping/models/ShippingDetails';
import { StoreModel } from '#/models/StoreModel';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { keptFor } from '../record/keptFor';
import type { Checkout } from '../record/useShippingRecord';
import { useMode } from './useMode';

const store = legacy_createStore(() => ({}));
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test('a store that was chosen counts while the basket can be collected, and the layout stays', async () => {
  jest.spyOn(ConfigHelper, 'isFodelEnabled').mockReturnValue(true);
  const checkoutWith = (clickCollectEligible: boolean) =>
    ({
      record: ObjectMapper.deserialize(ShippingDetails, {
        clickCollectData: { clickCollectEligible },
        tvgCollectionPointPartnerDetailsData: { url: clickCollectEligible ? '/points' : '' },
      }),
      kept: keptFor(),
      ids: {},
    }) as Checkout;
  const { result, rerender } = renderHook(
    (isOffered: boolean) =>
      useMode(checkoutWith(isOffered), ABTestSlotNode.FODEL_UI_VARIANT_1, FunctionUtils.noop),
    { initialProps: true, wrapper },
  );
  const place = new StoreModel();
  act(() => result.current.choosePlace(place));
  for (const [isOffered, mode] of [
    [false, 'home'],
    [true, 'store'],
  ] as const) {
    rerender(isOffered);
    expect(result.current).toMatchObject({ layout: 'threeTab', mode, place: isOffered ? place : undefined });
  }
});

test('home delivery stays chosen, and not the default store, for the cart of who signs in on the open step', () => {
  jest.spyOn(PlatformUtils, 'isIOS').mockReturnValue(false);
  const record = ObjectMapper.deserialize(ShippingDetails, {
    clickCollectData: { clickCollectEligible: true, posList: [{ name: 'mall', isDefault: true }] },
  });
  const openStep = (owner: string) =>
    renderHook(
      (cart: string) => useMode({ record, kept: keptFor(cart), ids: {} } as Checkout, '', FunctionUtils.noop),
      { initialProps: owner, wrapper },
    );
  const { result, rerender, unmount } = openStep('guest');
  expect(result.current.mode).toBe('store');
  act(() => result.current.choose('home'));
  rerender('customer');
  unmount();
  expect(openStep('customer').result.current.mode).toBe('home');
});

test.each([
  ['the one before has become the default one', 'mall', ['port', 'park'], 'port', 'park'],
  ['it was left and taken again', 'mall', ['port', 'park', 'port'], 'port', 'port'],
  ['there is no default one', '', ['port'], '', 'port'],
  ['the default one was set elsewhere meanwhile', 'mall', ['port'], 'park', 'park'],
])('the store after a look at the basket, where %s', (when, usual, taps, usualThen, shown) => {
  jest.spyOn(PlatformUtils, 'isIOS').mockReturnValue(false);
  const openStep = (defaultStore: string) => {
    const posList = ['mall', 'port', 'park'].map((name) => ({ name, isDefault: name === defaultStore }));
    const clickCollectData = { clickCollectEligible: true, posList };
    const record = ObjectMapper.deserialize(ShippingDetails, { clickCollectData });
    const checkout = { record, kept: keptFor(when), ids: {} } as Checkout;
    return renderHook(() => useMode(checkout, '', FunctionUtils.noop), { wrapper }).result;
  };
  const step = openStep(usual);
  for (const tapped of taps)
    act(() =>
      step.current.choosePlace(step.current.stores.find(({ name }) => name === tapped) as StoreModel),
    );
  expect(openStep(usualThen).current).toMatchObject({ mode: 'store', place: { name: shown } });
});
