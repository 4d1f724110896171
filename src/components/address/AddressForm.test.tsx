import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { ask } from '#/features/ask';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import { Address } from '#/models/Address';
import { holdNext } from '#/testing/connectPhone';
import { startShop } from '#/testing/startShop';
import { AddressForm } from './AddressForm';
import type { AddressFormHandle, AddressFormProps } from './AddressFormProps';

const navigation = {
  getId: () => 'basketStack',
  isFocused: () => true,
  addListener: () => () => undefined,
} as never;
const route = { key: 'host', name: 'host' };

/** The form within a step of checkout, its name and lines typed in. Like such a step it keeps the first handle. */
async function draw(host: AddressFormProps, country = 'ae') {
  const { store, sandbox } = await startShop({ country, isCustomer: false });
  const handles: AddressFormHandle[] = [];
  const onSubmitSuccess = jest.fn();
  await render(
    <Provider store={store}>
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>
          <AddressForm
            existingAddress={new Address()}
            onValueChange={(form) => handles.push(form)}
            onSubmitSuccess={onSubmitSuccess}
            {...host}
          />
        </NavigationRouteContext>
      </NavigationContext>
    </Provider>,
  );
  const set = (values: object) =>
    act(async () => {
      for (const [name, value] of Object.entries(values)) handles[0]?.setFieldValue(name, value);
    });
  await set({ fullName: 'Omar Nasser', addressLine1: 'Villa 12', addressLine2: 'Floor 1' });
  async function send(): Promise<Address> {
    await act(async () => handles[0]?.handleSubmit());
    await waitFor(() => expect(onSubmitSuccess).toHaveBeenCalledTimes(1));
    return onSubmitSuccess.mock.calls[0][0];
  }
  return { store, sandbox, set, send };
}

const checkout = {
  mode: 'checkout-in-screen',
  isAddingShippingAddress: true,
  shouldShowMobile: true,
} as const;

test('checkout hears of the area, and gets an address that is saved nowhere', async () => {
  const onAreaChange = jest.fn();
  const { sandbox, set, send } = await draw({ ...checkout, isNewDesign: true, onAreaChange });
  await set({ cellphone: '501234567', region: 'AE-DU', regionArea: 'AE-DU-3' });
  await waitFor(() => expect(onAreaChange).toHaveBeenCalled());
  await fireEvent.press(screen.getByTestId('viwCheckbox'));
  const address = await send();
  expect(onAreaChange.mock.calls).toMatchObject([[{ name: 'Deira' }, { name: 'Dubai' }]]);
  expect(address).toMatchObject({
    phoneNumber: '+971501234567',
    isDefaultAddress: true,
    formattedAddress: 'Villa 12, Dubai, Deira, AE',
  });
  expect(address.area.latitude).not.toBe('');
  expect(await sandbox.requests('/addresses')).toEqual([]);
});

test('when the areas do not come, the chosen codes still make the address', async () => {
  const { sandbox, set, send } = await draw(checkout);
  await act(() => sandbox.answer({ path: '/region/areas', status: 500 }));
  await set({ cellphone: '501234567', region: 'AE-DU', regionArea: 'AE-DU-3' });
  expect(await send()).toMatchObject({ region: { isoCode: 'AE-DU' }, area: { code: 'AE-DU-3' } });
});

test("a card's billing address needs no mobile number and carries the chosen country and state", async () => {
  const { set, send } = await draw({ mode: 'payment-in-screen' });
  await set({ region: 'KW', regionArea: 'KW-HA' });
  expect(await send()).toMatchObject({ country: { isoCode: 'KW' }, region: { isoCode: 'KW-HA' } });
});

test('a card is billed to a country without states, which takes back that one is missing', async () => {
  const { sandbox, set, send } = await draw({ mode: 'payment-in-screen' });
  await act(() => sandbox.answer({ path: '/regions', body: { regions: [] } }));
  await fireEvent.press(screen.getByTestId('btnIsSubmitButton'));
  await screen.findByTestId('lblRegionarea');
  await set({ region: 'KW' });
  await waitFor(() => expect(screen.queryByTestId('lblRegionarea')).toBeNull());
  expect(await send()).toMatchObject({ country: { isoCode: 'KW' }, region: { isoCode: '' } });
});

test('in India the address waits for the town of its own pincode', async () => {
  const { set, send } = await draw(checkout, 'in');
  const [other, own] = [/560001/, /400001/].map((pincode) => holdNext('answer', pincode));
  await set({ cellphone: '8123456789', postalCode: '560001' });
  await other.held;
  await set({ postalCode: '400001' });
  const sent = send();
  await other.letThrough();
  await own.letThrough();
  expect(await sent).toMatchObject({ postalCode: '400001', town: 'Mumbai', region: { isoCode: 'IN-MH' } });
});

test('what experiments decide for another page’s form leaves this one as it is', async () => {
  const { store, sandbox } = await draw({ ...checkout, screenName: 'Checkout' });
  await screen.findByTestId('inpAddressline2');
  await act(async () => {
    await sandbox.experiments({ AddressLine2: 'off' });
    await ask(store.dispatch, (onCallback) =>
      RecommendationActions.getMonetateExperienceForAddressForm({ screenName: 'Billing', onCallback }),
    );
  });
  expect(screen.getByTestId('inpAddressline2')).toBeVisible();
});
