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
import type { Checkout } from '../record/useShippingRecord';
import { useMode } from './useMode';

test('a store that was chosen counts while the basket can be collected, and the layout stays', async () => {
  jest.spyOn(ConfigHelper, 'isFodelEnabled').mockReturnValue(true);
  const store = legacy_createStore(() => ({}));
  const checkoutWith = (clickCollectEligible: boolean) =>
    ({
      record: ObjectMapper.deserialize(ShippingDetails, {
        clickCollectData: { clickCollectEligible },
        tvgCollectionPointPartnerDetailsData: { url: clickCollectEligible ? '/points' : '' },
      }),
      kept: {},
      ids: {},
    }) as Checkout;
  const { result, rerender } = renderHook(
    (isOffered: boolean) =>
      useMode(checkoutWith(isOffered), ABTestSlotNode.FODEL_UI_VARIANT_1, FunctionUtils.noop),
    {
      initialProps: true,
      wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
    },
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
