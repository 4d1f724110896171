import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { ConfigHelper } from '#/config/ConfigHelper';
import { CartService } from '#/features/cart/CartService';
import { ShippingDetails } from '#/features/shipping/models/ShippingDetails';
import { Price } from '#/models/Price';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { useArea } from '../area/useArea';
import type { ModeFlow } from '../mode/useMode';
import { keptFor } from '../record/keptFor';
import type { Checkout } from '../record/useShippingRecord';
import { useAddresses } from './useAddresses';

jest.mock('#/navigation/AppNavigation', () => ({ useAppNavigation: () => ({}) }));

const inOneArea = { area: { code: 'AE-DU-1' }, region: { isocode: 'AE-DU' } };
const record = ObjectMapper.deserialize(ShippingDetails, {
  cartEligibleForSamedayDelivery: true,
  shippingAddress: ['home', 'work'].map((id) => ({ ...inOneArea, id })),
});
const [home, work] = record.shippingAddress;

test.each([
  [true, 'no other address is tapped', [], 0],
  [true, 'the chosen address is tapped', [home], 0],
  [false, 'the neighbour’s address is tapped', [work], 0],
  [false, 'that address is left and tapped again', [work, home], 0],
  [false, 'the basket is left the next day', [], 1],
])('same-day delivery stands after a look at the basket: %s, when %s', async (stands, when, taps, days) => {
  jest.spyOn(ConfigHelper, 'isSDDEnableFromConfig').mockReturnValue(true);
  jest.spyOn(CartService, 'sameDayDeliveryCost').mockResolvedValue(new Price('AED', '', '', 25));
  const store = legacy_createStore(() => ({}));
  const checkout = { record, kept: keptFor(when), ids: {}, isUserLoggedIn: true, read: () => record };
  const openStep = async () => {
    const step = renderHook(
      () => {
        const area = useArea(checkout as unknown as Checkout);
        const mode = { mode: 'home', hasChosenHome: true, offer: {} } as ModeFlow;
        return { area, addresses: useAddresses(checkout as unknown as Checkout, mode, area) };
      },
      { wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider> },
    );
    await waitFor(() => expect(step.result.current.area.isLoading).toBe(false));
    return step;
  };

  const first = await openStep();
  act(() => first.result.current.area.changeSpeed());
  for (const address of taps) await act(async () => first.result.current.addresses.choose(address));
  expect(first.result.current.area.isSameDay).toBe(stands || days > 0);
  first.unmount();
  jest.useFakeTimers({ now: Date.now() + days * 24 * 3600_000 });
  expect((await openStep()).result.current.area.isSameDay).toBe(stands);
});
