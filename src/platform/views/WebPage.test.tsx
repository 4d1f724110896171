import { render } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { WebPage } from './WebPage';

const mockView = jest.fn((_props: { onShouldStartLoadWithRequest(event: object): boolean }) => null);
jest.mock('react-native-webview', () => ({ WebView: (props: never) => mockView(props) }));

const refused = 'https://shop.example/login';

test.each([
  ['an address that may load', { url: 'https://shop.example/help', isTopFrame: true }, true, 0],
  ['an address that may not', { url: refused, isTopFrame: true }, false, 0],
  ['the same on Android, where the event says nothing about frames', { url: refused }, false, 0],
  ['what the page embeds', { url: refused, isTopFrame: false }, true, 0],
  ['a telephone number', { url: 'tel:800123' }, false, 1],
])('asks before it follows %s', async (_, event, isLoaded, opened) => {
  const open = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  render(<WebPage source={{ uri: 'https://shop.example/' }} canLoad={(url) => url !== refused} />);
  expect(mockView.mock.lastCall?.[0].onShouldStartLoadWithRequest(event)).toBe(isLoaded);
  expect(open).toHaveBeenCalledTimes(opened);
});
