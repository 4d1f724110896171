import { format } from 'node:util';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'react-native';
import { NavigationService } from '#/navigation/NavigationService';
import { RouteNames } from '#/navigation/RouteNames';
import type { RouteName } from '#/navigation/ScreenParams';
import { platformOS } from '#/platform/device/platformOS';
import { connectPhone } from '#/testing/connectPhone';
import { findProduct } from '../../sandbox/catalogue/findProduct';
import { shopper } from '../../sandbox/customers';
import type { PlacedOrder } from '../../sandbox/orders/PlacedOrder';

// Views that have no native side in unit tests. Everything else is as on a phone.
jest.mock('react-native-webview', () => ({ WebView: () => null }));
jest.mock('react-native-pdf', () => () => null);
jest.mock('react-native-maps', () => ({ __esModule: true, default: () => null, Marker: () => null }));
jest.mock('@react-native-picker/picker', () => ({ Picker: () => null }));
jest.mock('@react-native-community/datetimepicker', () => () => null);
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.unmock('#/platform/vendors/sdks');

// Libraries warn here of each other and of the missing phone.
jest.spyOn(console, 'warn').mockImplementation();
const errors = jest.spyOn(console, 'error').mockImplementation();

// The whole app is compiled with this file, outside the test's time limit: the first run on a machine takes minutes.
const { AppRoot } = require('./AppRoot') as typeof import('./AppRoot');
const { areas } = require('#/screens/areas') as typeof import('#/screens/areas');
for (const area of Object.values(areas)) area.load();
for (const piece of ['#/boot/rootSaga', '#/components/organisms/DragSheet']) require(piece);

/** The app goes on by itself, between the test's steps, as on a phone. On a busy machine a rail may time out. */
const expectedErrors = /not wrapped in act|Failed to fetch [\w ]+ recommendations/;

const press = async (text: string) => fireEvent.press(await screen.findByText(text));
/** The element with this identifier on the screen in front. */
const findById = (id: string) => screen.findByTestId(id);
const isInFront = (name: string) => waitFor(() => expect(NavigationService.getCurrentScreen()).toBe(name));
const atRest = () =>
  waitFor(() => {
    const { length } = screen.UNSAFE_queryAllByProps({ accessibilityViewIsModal: true });
    expect(length).toBe(0); // of the elements themselves, a failure would write out the whole app
  });

const canBePulled = () =>
  screen.UNSAFE_queryAllByProps({ gestureEnabled: true, gestureDirection: 'vertical' }).length > 0;

async function open(name: RouteName): Promise<void> {
  act(() => NavigationService.navigationToScreen(name));
  await isInFront(name);
}

const product = 'Water-Repellent Everyday Backpack';
const savedCard = '9002';

/** A finger, unlike a test, does not get through a spinner. */
async function tap(id: string): Promise<void> {
  await atRest();
  await waitFor(async () => expect(await findById(id)).toBeEnabled());
  fireEvent.press(await findById(id));
}

async function buyFromHome(): Promise<void> {
  fireEvent.press((await screen.findAllByText(product))[0]);
  await tap('btnAddToBasketButton');
  await tap('btnCheckoutNow');
  await tap('btnProceedToCheckoutButton');
  fireEvent.changeText(await findById('inpUsername'), shopper.email);
  fireEvent.changeText(await findById('inpPassword'), shopper.password);
  await tap('btnIsSubmitButton');
  await press('Home Delivery');
  await screen.findAllByText(/Palm Residence/);
  await tap('btnIsSubmitButton');
  await tap('toMyCredit');
  await tap(`toSavedCard_${savedCard}`);
  fireEvent.changeText(await findById('inpSavedCardCvv'), '737');
  await tap('btnPlaceOrder');
  await findById('txtOrderNumber');
}

test('a phone goes from its launch to the shop, into a page and a modal and back, and on to an order', async () => {
  const sandbox = await connectPhone();
  // The sandbox shares the test's thread, and is late while a screen is drawn.
  await sandbox.changeConfiguration({ requestTimeOutConfiguration: { monetate: 120_000 } });
  Image.getSize = async () => ({ width: 320, height: 240 });
  const { unmount } = render(<AppRoot />);

  await press('Continue');
  if (platformOS() === 'ios') await press('Not Now');
  await press('Shop all departments');
  await isInFront(RouteNames.home);

  await open(RouteNames.homeOffers);
  await open(RouteNames.signIn);
  // A finger pulls screens away on an iPhone only, and none that is left by its own buttons.
  expect(canBePulled()).toBe(platformOS() === 'ios');
  act(() => NavigationService.navigationToScreenByStackAction('replace', RouteNames.signUp));
  expect(canBePulled()).toBe(false);
  fireEvent.press(await findById(platformOS() === 'ios' ? 'btnCloseButton' : 'btnClearButton'));
  await isInFront(RouteNames.homeOffers);
  fireEvent.press(await findById('toBackArrow'));
  await isInFront(RouteNames.home);

  await buyFromHome();
  const orders = await sandbox.call<PlacedOrder[]>('GET', '/orders');
  expect(orders).toMatchObject([{ email: shopper.email, card: { id: savedCard } }]);
  expect(orders[0].cart.lines.map(({ code }) => findProduct('ae', code).product.name.en)).toEqual([product]);
  expect(await findById('txtOrderNumber')).toHaveTextContent(orders[0].code);
  await tap('btnNpsRating_9');
  await screen.findByText(/thank you for rating us/);

  unmount();
  expect(
    errors.mock.calls.map((call) => format(...call)).filter((line) => !expectedErrors.test(line)),
  ).toEqual([]);
}, 480_000);
