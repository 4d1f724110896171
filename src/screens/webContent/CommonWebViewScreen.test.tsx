import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { createStore } from '#/app/store';
import { ConfigHelper } from '#/config/ConfigHelper';
import { UserActions } from '#/features/user/UserActions';
import { Profile } from '#/models/Profile';
import { ProfileOverview } from '#/models/ProfileOverview';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { CommonWebViewScreen } from './CommonWebViewScreen';

interface Page {
  readonly ref: { current: unknown };
  onError(): void;
  onLoad(): void;
  onShouldStartLoadWithRequest(event: { url: string; navigationType?: string }): boolean;
}
const mockPage = jest.fn((_props: Page) => null);
jest.mock('react-native-webview', () => ({ WebView: (props: never) => mockPage(props) }));
const mockDocument = jest.fn((_props: { uri: string }) => null);
jest.mock('#/platform/views/PdfPage', () => ({ PdfPage: (props: never) => mockDocument(props) }));
const mockNavigation = {
  isFocused: jest.fn(),
  goBack: jest.fn(),
  navigate: jest.fn(),
  open: jest.fn(),
  onFocus: jest.fn(),
  onBlur: jest.fn(),
};
jest.mock('#/navigation/AppNavigation', () => ({ useAppNavigation: () => mockNavigation }));

const open = (navigationData: string, navigationUrl?: string, store = createStore()) =>
  render(
    <Provider store={store}>
      <CommonWebViewScreen
        navigation={mockNavigation as unknown as AppNavigation}
        route={{ key: 'page', name: 'Page', params: { data: { navigationData }, navigationUrl } }}
      />
    </Provider>,
  );

beforeEach(() => {
  mockNavigation.onFocus.mockReturnValue(() => undefined);
  mockNavigation.onBlur.mockReturnValue(() => undefined);
});

test.each([
  ['http://shop.example/guide.PDF?v=2', 'https://shop.example/guide.PDF?v=2'],
  ['https://shop.example/help?from=old.pdf', undefined],
])('the document that Android opens for %s: %s', (link, uri) => {
  jest.spyOn(PlatformUtils, 'isAndroid').mockReturnValue(true);
  mockDocument.mockClear();
  open(link);
  expect(mockDocument.mock.lastCall?.[0].uri).toBe(uri);
});

test('a covered page that fails leaves the screens in front of it alone, and tells it on the return', () => {
  const told = jest.spyOn(AlertHelper, 'inform').mockReturnValue();
  mockNavigation.isFocused.mockReturnValue(false);
  open('https://shop.example/help');
  mockPage.mock.lastCall?.[0].onError();
  expect([told.mock.calls.length, mockNavigation.goBack.mock.calls.length]).toEqual([0, 0]);
  act(() => mockNavigation.onFocus.mock.lastCall?.[0]());
  expect(told).toHaveBeenCalledWith('', expect.any(String), mockNavigation.goBack);
});

describe('a page that the site opens after a sign-in alone', () => {
  const shop = 'https://shop.example/ae/en';
  const ask = (path = '/login?from=order', navigationType = 'other') =>
    mockPage.mock.lastCall?.[0].onShouldStartLoadWithRequest({ url: shop + path, navigationType });
  /** An iPhone may once more, in a private view. */
  const mayAsk = () => {
    act(() => void ask());
    return ask();
  };
  beforeEach(() => {
    ConfigHelper.config = { hostName: 'https://shop.example', htmlDomainName: { en: shop, ar: shop } };
  });

  const known = [
    UserActions.fetchUserProfileSuccess(new Profile()),
    UserActions.updateUserProfileOverview(new ProfileOverview('7', false)),
  ];
  const lost = [
    UserActions.loginUserSuccess({ user_type: 'registered' }),
    UserActions.fetchUserProfileFailure('Timeout'),
  ];
  test.each([
    ['a known customer', undefined, known, true],
    ['a customer whose profile does not come', undefined, lost, true],
    ['a known customer who goes on elsewhere', `${shop}/help`, known, false],
  ])('may ask %s itself, unless there is %s to go on to', (_, navigationUrl, news, may) => {
    const store = createStore();
    open('/my-account/order/1', navigationUrl, store);
    expect(mayAsk()).toBe(false);
    const view = { reload: jest.fn(), injectJavaScript() {} };
    if (mockPage.mock.lastCall) mockPage.mock.lastCall[0].ref.current = view;
    act(() => news.forEach(store.dispatch));
    expect(view.reload).toHaveBeenCalledTimes(1);
    expect(mayAsk()).toBe(may);
  });

  test('begins anew for another customer, but not when a guest has signed in or a token was renewed', () => {
    const mounted = jest.fn();
    mockPage.mockImplementation(() => {
      useEffect(mounted, []);
      return null;
    });
    const store = createStore();
    open('/my-account/order/1', undefined, store);
    const signIn = (username: string, access_token: string) => {
      act(
        () =>
          void store.dispatch(
            UserActions.loginUserSuccess({ user_type: 'registered', username, access_token }),
          ),
      );
      return mounted.mock.calls.length;
    };
    expect([signIn('ann', '1'), signIn('ann', '2'), signIn('bob', '3')]).toEqual([1, 1, 2]);
  });

  test.each([
    ['closes with the sign-in that a guest closes', '/login', 'other', 1],
    ['closes with the listing to which the site has sent it on', '/shoes/c/shoes', 'other', 1],
    ['stays for the loyalty programme, which opens from it', '/my-account/loyalty', 'other', 0],
    ['stays if it is there already', '/login', 'loaded', 0],
    [
      'stays if the link to the listing was tapped in it, though it still loads',
      '/shoes/c/shoes',
      'click',
      0,
    ],
  ])('%s', (_, path, cause, closed) => {
    mockNavigation.goBack.mockClear();
    mockNavigation.onFocus.mockClear();
    open('/my-account/order/1');
    if (cause === 'loaded') mockPage.mock.lastCall?.[0].onLoad();
    act(() => void ask(path, cause));
    for (const [comeBack] of mockNavigation.onFocus.mock.calls) comeBack();
    expect(mockNavigation.goBack).toHaveBeenCalledTimes(closed);
  });
});
