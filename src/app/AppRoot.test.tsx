import { format } from 'node:util';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'react-native';
import { NavigationService } from '#/navigation/NavigationService';
import { RouteNames } from '#/navigation/RouteNames';
import { platformOS } from '#/platform/device/platformOS';
import { connectPhone } from '#/testing/connectPhone';

// Views that have no native side in unit tests. Everything else is as on a phone.
jest.mock('react-native-webview', () => ({ WebView: () => null }));
jest.mock('react-native-pdf', () => () => null);
jest.mock('@react-native-picker/picker', () => ({ Picker: () => null }));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

/** The app goes on by itself, between the test's steps, as it does on a phone. */
const expectedErrors = /not wrapped in act/;

const patience = { timeout: 40_000 };
const press = async (text: string) => fireEvent.press(await screen.findByText(text, {}, patience));
/** The element with this identifier on the screen in front; Android has it as its label. */
const findById = (id: string) =>
  platformOS() === 'ios' ? screen.findByTestId(id, {}, patience) : screen.findByLabelText(id, {}, patience);
const isInFront = (name: string) =>
  waitFor(() => expect(NavigationService.getCurrentScreen()).toBe(name), patience);

async function open(name: string): Promise<void> {
  act(() => NavigationService.navigationToScreen(name));
  await isInFront(name);
}

test('a phone goes from its launch to the shop, into a page and a modal, and back', async () => {
  // Libraries warn here of each other and of the missing phone.
  jest.spyOn(console, 'warn').mockImplementation();
  const errors = jest.spyOn(console, 'error').mockImplementation();
  await connectPhone();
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

  unmount();
  expect(
    errors.mock.calls.map((call) => format(...call)).filter((line) => !expectedErrors.test(line)),
  ).toEqual([]);
}, 240_000); // the first run on a machine compiles the whole app
