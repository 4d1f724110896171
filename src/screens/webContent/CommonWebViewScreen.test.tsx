import { act, render } from '@testing-library/react-native';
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
  onError(): void;
  onShouldStartLoadWithRequest(event: { url: string }): boolean;
}
const mockPage = jest.fn((_props: Page) => null);
jest.mock('react-native-webview', () => ({ WebView: (props: never) => mockPage(props) }));
const mockDocument = jest.fn((_props: { uri: string }) => null);
jest.mock('#/platform/views/PdfPage', () => ({ PdfPage: (props: never) => mockDocument(props) }));
const mockNavigation = {
  isFocused: jest.fn(),
  goBack: jest.fn(),
  navigate: jest.fn(),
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

test.each([
  [undefined, true],
  ['https://shop.example/ae/en/help', false],
])(
  'a page that goes on to %s opens the site’s own sign-in for a known shopper: %s',
  (navigationUrl, opens) => {
    const shop = 'https://shop.example/ae/en';
    ConfigHelper.config = { hostName: 'https://shop.example', htmlDomainName: { en: shop, ar: shop } };
    const store = createStore();
    open('/my-account/order/1', navigationUrl, store);
    const maySignIn = () =>
      mockPage.mock.lastCall?.[0].onShouldStartLoadWithRequest({ url: `${shop}/login?from=order` });
    expect(maySignIn()).toBe(false);
    act(() => {
      store.dispatch(UserActions.fetchUserProfileSuccess(new Profile()));
      store.dispatch(UserActions.updateUserProfileOverview(new ProfileOverview('7', false)));
    });
    expect(maySignIn()).toBe(opens);
  },
);
