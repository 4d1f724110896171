import { format } from 'node:util';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'react-native';
import { NavigationService } from '#/navigation/NavigationService';
import { RouteNames } from '#/navigation/RouteNames';
import { platformOS } from '#/platform/device/platformOS';
import { connectPhone } from '#/testing/connectPhone';
import { plainGoods } from '../../sandbox/cart/plainGoods';
import { shopper } from '../../sandbox/customers';

// Views that have no native side in unit tests. Everything else is as on a phone.
jest.mock('react-native-webview', () => ({ WebView: () => null }));
jest.mock('react-native-pdf', () => () => null);
jest.mock('@react-native-picker/picker', () => ({ Picker: () => null }));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.unmock('#/platform/vendors/sdks');

/** The app goes on by itself, between the test's steps, as on a phone. On a busy machine a rail may time out. */
const expectedErrors = /not wrapped in act|Failed to fetch [\w ]+ recommendations/;

const patience = { timeout: 40_000 };
const press = async (text: string) => fireEvent.press(await screen.findByText(text, {}, patience));
/** The element with this identifier on the screen in front; Android has it as its label. */
const findById = (id: string) =>
  platformOS() === 'ios' ? screen.findByTestId(id, {}, patience) : screen.findByLabelText(id, {}, patience);
const isInFront = (name: string) =>
  waitFor(() => expect(NavigationService.getCurrentScreen()).toBe(name), patience);
const atRest = () =>
  waitFor(
    () => expect(screen.UNSAFE_queryAllByProps({ accessibilityViewIsModal: true })).toHaveLength(0),
    patience,
  );

async function open(name: string): Promise<void> {
  act(() => NavigationService.navigationToScreen(name));
  await isInFront(name);
}

test('a phone goes from its launch to the shop, into a page and a modal, back, and on to an order', async () => {
  // Libraries warn here of each other and of the missing phone.
  jest.spyOn(console, 'warn').mockImplementation();
  const errors = jest.spyOn(console, 'error').mockImplementation();
  const sandbox = await connectPhone();
  Image.getSize = async () => ({ width: 320, height: 240 });
  const { AppRoot } = require('./AppRoot') as typeof import('./AppRoot');
  const { unmount } = render(<AppRoot />);

  await press('Continue');
  if (platformOS() === 'ios') await press('Not Now');
  await press('Shop all departments');
  await isInFront(RouteNames.home);

  await open(RouteNames.homeOffers);
  await open(RouteNames.signIn);
  fireEvent.press(await findById(platformOS() === 'ios' ? 'btnCloseButton' : 'btnClearButton'));
  await isInFront(RouteNames.homeOffers);
  fireEvent.press(await findById('toBackArrow'));
  await isInFront(RouteNames.home);

  await open(RouteNames.signIn);
  // More than the shopper's credit pays.
  const lines = plainGoods('orvellaae', 2).map((code) => ({ code, quantity: 5 }));
  await sandbox.call('POST', '/carts/fill', { customer: shopper.email, lines });
  fireEvent.changeText(await findById('inpUsername'), shopper.email);
  fireEvent.changeText(await findById('inpPassword'), shopper.password);
  fireEvent.press(await findById('btnIsSubmitButton'));
  await isInFront(RouteNames.home);
  await open(RouteNames.basket);
  await atRest();
  fireEvent.press(await findById('btnProceedToCheckoutButton'));
  await press('Home Delivery');
  await atRest();
  fireEvent.press(await findById('btnIsSubmitButton'));
  fireEvent.changeText(await findById('inpSavedCardCvv'), '737');
  await atRest();
  fireEvent.press(await findById('btnPlaceOrder'));
  const shown = await findById('txtOrderNumber');
  const [order, ...others] = await sandbox.call<{ code: string }[]>('GET', '/orders');
  expect(others).toEqual([]);
  expect(shown).toHaveTextContent(order.code, { exact: false });

  unmount();
  expect(
    errors.mock.calls.map((call) => format(...call)).filter((line) => !expectedErrors.test(line)),
  ).toEqual([]);
}, 240_000); // the first run on a machine compiles the whole app
