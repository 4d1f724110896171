import { render } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { GatewayPage } from './GatewayPage';
import type { GatewayPageProps } from './GatewayPageProps';

interface Visit {
  readonly url: string;
  readonly loading?: boolean;
  readonly isTopFrame?: boolean;
}
interface Events {
  onLoadStart(event: { nativeEvent: Visit }): void;
  onLoad(event: { nativeEvent: Visit }): void;
  onNavigationStateChange(state: Visit): void;
  onMessage(event: object): void;
  onShouldStartLoadWithRequest(request: Visit): boolean;
  onContentProcessDidTerminate(): void;
  onRenderProcessGone(): void;
}
const mockView = jest.fn((_props: Events) => null);
const mockScripts = jest.fn();
jest.mock('react-native-webview', () => ({
  WebView: ({ ref, ...props }: { ref: { current: object } }) => {
    ref.current = { injectJavaScript: mockScripts };
    return mockView(props as never);
  },
}));

const result = 'https://shop.example/result';
const bank = 'https://bank.example/check';

beforeEach(() => mockScripts.mockClear());

function openPage(events: Partial<GatewayPageProps> = {}) {
  render(
    <GatewayPage
      source={{ uri: bank }}
      isResult={(url) => url === result}
      onResult={() => undefined}
      {...events}
    />,
  );
  const view = mockView.mock.lastCall?.[0];
  if (!view) throw new Error('There is no web view');
  return {
    view,
    starts(visit: Visit) {
      view.onLoadStart({ nativeEvent: visit });
      view.onNavigationStateChange(visit);
    },
    loads(url: string) {
      view.onLoad({ nativeEvent: { url } });
      view.onNavigationStateChange({ url });
    },
  };
}

test.each([
  ['the result page', [bank, result], result, 1],
  ['the same on Android, which names its origin only', [result], 'https://shop.example', 1],
  ['a page before it', [bank], bank, 0],
  ['a page after it', [result, bank], bank, 0],
  ['a foreign frame within it', [result], 'https://shop.exam', 0],
])('a message from %s', (_, visited, sender, heard) => {
  const onResult = jest.fn();
  const { view, loads } = openPage({ onResult });
  for (const url of visited) loads(url);
  for (const data of ['first', 'second']) view.onMessage({ nativeEvent: { url: sender, data } });
  expect(onResult).toHaveBeenCalledTimes(heard);
});

test('an iPhone names the result before it has come: only then is it asked for', () => {
  const onResultComing = jest.fn();
  const { starts, loads } = openPage({ onResultComing });
  loads(bank);
  starts({ url: result, loading: false });
  expect(onResultComing).toHaveBeenCalled();
  expect(mockScripts).not.toHaveBeenCalled();
  loads(result);
  expect(mockScripts).toHaveBeenCalledTimes(1);
});

test('on Android a page that changes its own address does not load', () => {
  const onLoadStart = jest.fn();
  jest.replaceProperty(Platform, 'OS', 'android');
  const { starts } = openPage({ onLoadStart });
  starts({ url: `${bank}?step=2`, loading: false });
  expect(onLoadStart).not.toHaveBeenCalled();
  starts({ url: bank, loading: true });
  expect(onLoadStart).toHaveBeenCalledTimes(1);
});

test.each([
  ['a page', { url: 'HTTPS://bank.example/next' }, true, 0],
  ['what a page embeds', { url: 'about:srcdoc', isTopFrame: false }, true, 0],
  ["a link into another app, by Android's event", { url: 'upi://pay' }, false, 1],
  ["the same, by an iPhone's", { url: 'upi://pay', isTopFrame: true }, false, 1],
  ['one that a page embeds', { url: 'upi://pay', isTopFrame: false }, false, 0],
])('%s is loaded or handed on', (_, request, isLoaded, handed) => {
  const openLink = jest.fn(async () => undefined);
  expect(openPage({ openLink }).view.onShouldStartLoadWithRequest(request)).toBe(isLoaded);
  expect(openLink).toHaveBeenCalledTimes(handed);
  expect(openPage().view.onShouldStartLoadWithRequest(request)).toBe(true);
});

test('without the app the page goes on elsewhere, but not to itself over and over', async () => {
  const openLink = jest.fn().mockResolvedValueOnce(`${bank}?by="web"`).mockResolvedValueOnce(bank);
  const { view, loads } = openPage({ openLink });
  loads(bank);
  for (let time = 0; time < 2; time++) view.onShouldStartLoadWithRequest({ url: 'intent:' });
  await Promise.resolve();
  expect(mockScripts.mock.calls).toEqual([[`location.href = "${bank}?by=\\"web\\""; true;`]]);
});

test('either phone tells that it has ended the page', () => {
  const onGone = jest.fn();
  const { view } = openPage({ onGone });
  view.onContentProcessDidTerminate();
  view.onRenderProcessGone();
  expect(onGone).toHaveBeenCalledTimes(2);
});
