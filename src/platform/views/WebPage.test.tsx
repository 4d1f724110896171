import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Linking } from 'react-native';
import { WebPage } from './WebPage';

interface Given {
  source: { html?: string; baseUrl?: string };
  onMessage?: unknown;
  onShouldStartLoadWithRequest(event: object): boolean;
  onContentProcessDidTerminate(): void;
}
const mockView = jest.fn((_props: Given) => null);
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

test('a page that the phone has ended begins anew, and has failed if that soon ends as well', () => {
  const mounted = jest.fn();
  mockView.mockImplementation(() => {
    useEffect(mounted, []);
    return null;
  });
  const onNavigation = jest.fn();
  const onError = jest.fn();
  const source = { uri: 'https://shop.example/help' };
  render(<WebPage source={source} onNavigation={onNavigation} onError={onError} />);
  const end = () => act(() => mockView.mock.lastCall?.[0].onContentProcessDidTerminate());

  end();
  expect(mounted).toHaveBeenCalledTimes(2);
  expect(onNavigation).toHaveBeenCalledWith({ url: source.uri, title: '', canGoBack: false });
  const hour = 3_600_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + hour);
  end();
  expect(mounted).toHaveBeenCalledTimes(3);
  expect(onError).not.toHaveBeenCalled();
  end();
  clock.mockRestore();
  expect(mounted).toHaveBeenCalledTimes(3);
  expect(onError).toHaveBeenCalledTimes(1);
});

test.each([
  ['https://films.example/1?a=1&b="2"', '<iframe src="https://films.example/1?a=1&amp;b=&quot;2&quot;"'],
  ['javascript:steal()', undefined],
])('a film from %s is framed by a page of the shop', (uri, frame) => {
  render(<WebPage isPlayer baseUrl="https://shop.example" source={{ uri }} />);
  const { html = '', baseUrl } = mockView.mock.lastCall?.[0].source ?? {};
  expect(baseUrl).toBe('https://shop.example');
  expect(html.match(/<iframe src="[^"]*"/)?.[0]).toBe(frame);
});
