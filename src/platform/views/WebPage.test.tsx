import { render } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { WebPage } from './WebPage';

const mockView = jest.fn(
  (_props: { onMessage?: unknown; onShouldStartLoadWithRequest(event: object): boolean }) => null,
);
jest.mock('react-native-webview', () => ({ WebView: (props: never) => mockView(props) }));

const refused = 'https://shop.example/login';

test.each([
  ['an address that may load', { url: 'https://shop.example/help', isTopFrame: true }, true],
  ['an address that may not', { url: refused, isTopFrame: true }, false],
  ['the same on Android, where the event says nothing about frames', { url: refused }, false],
  ['what the page embeds', { url: refused, isTopFrame: false }, true],
  ['a text message', { url: 'sms:800123' }, false],
  ['another app, named by what the page embeds', { url: 'market://details', isTopFrame: false }, false],
  ['a telephone number', { url: 'tel:800123' }, false],
])('asks before it follows %s, and starts no other app', async (_, event, isLoaded) => {
  const open = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  render(<WebPage source={{ uri: 'https://shop.example/' }} canLoad={(url) => url !== refused} />);
  expect(mockView.mock.lastCall?.[0].onShouldStartLoadWithRequest(event)).toBe(isLoaded);
  expect(open).not.toHaveBeenCalled();
});

test.each([
  ['a page that is only shown has no', {}, 'undefined'],
  ['a page that is listened to has a', { onMessage: () => {} }, 'function'],
  ['a page that is given a script has a', { script: 'true' }, 'function'],
])('%s bridge into the app', (_, props, handler) => {
  render(<WebPage source={{ html: '<p>Sizes</p>' }} {...props} />);
  expect(typeof mockView.mock.lastCall?.[0].onMessage).toBe(handler);
});
