import { act, render } from '@testing-library/react-native';
import { createRef, type Ref, useEffect, useImperativeHandle } from 'react';
import { Linking, Platform } from 'react-native';
import { WebPage } from './WebPage';
import type { WebPageHandle } from './WebPageProps';

interface Given {
  ref?: Ref<object>;
  incognito?: boolean;
  source: { uri?: string; html?: string; baseUrl?: string };
  onMessage?: unknown;
  onShouldStartLoadWithRequest(event: object): boolean;
  onNavigationStateChange(state: object): void;
  onLoadStart?(): void;
  onLoad?(): void;
  onLoadEnd(event: object): void;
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

test('what a link names by HTTP is opened by HTTPS, but not for ever where the site sends back', () => {
  const injectJavaScript = jest.fn();
  mockView.mockImplementation(({ ref }) => {
    useImperativeHandle(ref, () => ({ injectJavaScript }));
    return null;
  });
  const onLoadEnd = jest.fn();
  const canLoad = (url: string) => url !== refused;
  render(<WebPage source={{ uri: 'http://shop.example/' }} canLoad={canLoad} onLoadEnd={onLoadEnd} />);
  const view = mockView.mock.lastCall?.[0];
  expect(view?.source.uri).toBe('https://shop.example/');
  const loads = (url: string) => view?.onShouldStartLoadWithRequest({ url });
  expect([loads('http://192.168.1.20/'), loads('http://shop.example/login')]).toEqual([true, false]);
  expect(injectJavaScript).not.toHaveBeenCalled();

  const sale = 'http://shop.example/sale';
  expect([loads(sale), loads(sale)]).toEqual([false, false]);
  expect(injectJavaScript).toHaveBeenCalledWith(expect.stringContaining('"https://shop.example/sale"'));
  view?.onLoadEnd({ nativeEvent: { url: sale } });
  expect(onLoadEnd).not.toHaveBeenCalled();

  const rounds = Array.from({ length: 20 }, () => {
    view?.onLoadEnd({ nativeEvent: { url: 'https://shop.example/sale' } });
    return loads(sale);
  });
  expect(rounds.at(-1)).toBe(true);
  view?.onLoadEnd({ nativeEvent: { url: 'https://shop.example/help' } });
  expect(loads(sale)).toBe(false);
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

// Android tells of the end of a load that was refused, and reloads nothing then; an iPhone tells of its start.
test.each([
  ['android', 'onLoad', true, [2, 0]],
  ['android', 'onLoadStart', false, [1, 1]],
  ['ios', 'onLoadStart', true, [1, 1]],
  ['ios', 'onLoad', false, [1, 1]],
] as const)(
  'on %s, a page that has told %s is empty (%s) and can be reloaded',
  (os, event, isEmpty, done) => {
    const platform = jest.replaceProperty(Platform, 'OS', os);
    const mounted = jest.fn();
    const reload = jest.fn();
    mockView.mockImplementation(({ ref }) => {
      useImperativeHandle(ref, () => ({ reload }));
      useEffect(mounted, []);
      return null;
    });
    const page = createRef<WebPageHandle>();
    render(<WebPage ref={page} source={{ uri: 'https://shop.example/help' }} />);
    mockView.mock.lastCall?.[0][event]?.();
    expect(page.current?.isEmpty()).toBe(isEmpty);
    act(() => page.current?.reload());
    expect([mounted.mock.calls.length, reload.mock.calls.length]).toEqual(done);
    platform.restore();
  },
);

const signIn = 'https://shop.example/login';
const order = 'https://shop.example/order/1';
const form = 'https://shop.example/form';
const sent = { navigationType: 'formsubmit' };
test.each([
  ['the page that has led to the sign-in', [{ url: order }], order, false],
  ['the page with a link to the sign-in, and follows that', [{ url: order }], order, true],
  ['a form’s address that has its data', [{ url: `${form}?id=1`, ...sent }], `${form}?id=1`, true],
  ['the page to which a form has led', [form, order].map((url) => ({ url, ...sent })), order, false],
  ['the sign-in itself after another form', [{ url: form, ...sent }, { url: form }], signIn, false],
  [
    'the sign-in itself after a form that its page has sent to its own address',
    [{ url: `${form}?id=1` }, { url: `${form}?id=1`, ...sent }],
    signIn,
    false,
  ],
])('an iPhone forgets who signs in on a site: it begins anew at %s', (_, steps, start, isLink) => {
  const injectJavaScript = jest.fn();
  mockView.mockImplementation(({ ref }) => {
    useImperativeHandle(ref, () => ({ injectJavaScript }));
    return null;
  });
  const view = () => mockView.mock.lastCall?.[0] as Given;
  const loads = (url: string) => {
    let isLoaded: boolean | undefined;
    act(() => {
      isLoaded = view().onShouldStartLoadWithRequest({ url });
    });
    return isLoaded;
  };
  // The app has screens of its own for all the rest.
  const isSignIn = (url: string) => url === signIn;
  render(<WebPage source={{ uri: 'https://shop.example/help' }} isSignIn={isSignIn} canLoad={isSignIn} />);
  for (const step of steps) act(() => view().onNavigationStateChange(step));
  expect(view().incognito).toBe(false);
  expect(loads(signIn)).toBe(false);
  expect([view().incognito, view().source.uri]).toEqual([true, start]);
  expect(loads(start)).toBe(true);
  if (!isLink) expect(loads(signIn)).toBe(true);
  act(() => view().onLoad?.());
  expect(injectJavaScript.mock.calls).toEqual(isLink ? [[expect.stringContaining(signIn)]] : []);
  expect(loads(signIn)).toBe(true);
});

test.each([
  ['https://films.example/1?a=1&b="2"', '<iframe src="https://films.example/1?a=1&amp;b=&quot;2&quot;"'],
  ['http://films.example/1', '<iframe src="https://films.example/1"'],
  ['javascript:steal()', undefined],
])('a film from %s is framed by a page of the shop', (uri, frame) => {
  render(<WebPage isPlayer baseUrl="https://shop.example" source={{ uri }} />);
  const { html = '', baseUrl } = mockView.mock.lastCall?.[0].source ?? {};
  expect(baseUrl).toBe('https://shop.example');
  expect(html.match(/<iframe src="[^"]*"/)?.[0]).toBe(frame);
});
