import { act, render, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import type { WebViewProps } from 'react-native-webview';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { HybrisClient } from '#/api/HybrisClient';
import { rootReducer } from '#/app/store';
import type { AuthorizationResult } from '#/features/cart/models/CartValidation';
import { OrderModel } from '#/features/order/models/OrderModel';
import { OrderActions } from '#/features/order/OrderActions';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import { ProductRecommendations } from '#/models/ProductRecommendations';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { outsideLinks } from '#/platform/device/outsideLinks';
import { GatewayPage } from '#/platform/views/GatewayPage';
import { useOutcome } from '../place/useOutcome';
import { PaymentGatewayScreen } from './PaymentGatewayScreen';

interface Events {
  onLoadStart(event: { nativeEvent: { url: string } }): void;
  onNavigationStateChange(state: { url: string }): void;
  onLoad(event: { nativeEvent: { url: string } }): void;
  onLoadEnd(): void;
  onMessage(event: { nativeEvent: { url: string; data: string } }): void;
  onError(): void;
  onRenderProcessGone(): void;
  onShouldStartLoadWithRequest(request: { url: string }): boolean;
}
const mockView = jest.fn((_props: Events) => null);
jest.mock('react-native-webview', () => ({ WebView: (props: never) => mockView(props) }));
const mockNavigation = { goBack: jest.fn(), navigate: jest.fn() };
jest.mock('#/navigation/AppNavigation', () => ({ useAppNavigation: () => mockNavigation }));
const mockPhone = { isActive: true, turn: (_state: string) => {} };
jest.mock('#/platform/device/appState', () => ({
  isAppActive: () => mockPhone.isActive,
  watchAppState: (listener: typeof mockPhone.turn) => {
    mockPhone.turn = listener;
    return () => undefined;
  },
}));

const upi = 'upi://pay';
const bank = 'https://bank.example/check';
const result = 'https://shop.example.com/payments/processPaymentResponse';
beforeAll(() => HybrisClient.updateClient('https://shop.example.com/ws'));

function openBank(hasApp = true, more: object = {}) {
  const open = jest.spyOn(outsideLinks, 'open').mockClear().mockResolvedValue(hasApp);
  const onLeave = jest.fn();
  const params = { data: { redirectURL: bank, isRedirectURL: true }, onLeave, ...more } as object;
  const store = legacy_createStore(rootReducer);
  const { unmount, UNSAFE_queryByType, UNSAFE_getByType } = render(
    <Provider store={store}>
      <PaymentGatewayScreen
        navigation={mockNavigation as unknown as AppNavigation}
        route={{ key: 'bank', name: 'PaymentGateway', params }}
      />
    </Provider>,
  );
  const view = () => mockView.mock.lastCall?.[0] as Events;
  const page = {
    store,
    view,
    /** As an iPhone tells it. */
    start: (url: string) =>
      act(() => {
        view().onLoadStart({ nativeEvent: { url } });
        view().onNavigationStateChange({ url });
      }),
    follow: (url: string) => act(async () => void view().onShouldStartLoadWithRequest({ url })),
    turn: (state: string) => act(() => mockPhone.turn(state)),
    isLoading: () => !!UNSAFE_queryByType(ActivityIndicator),
    height: () => StyleSheet.flatten(UNSAFE_getByType(GatewayPage).props.style).height,
    opened: () => open.mock.calls.flat(),
    leave() {
      unmount();
      return onLeave.mock.lastCall;
    },
  };
  page.start(bank);
  return page;
}
type Bank = ReturnType<typeof openBank>;

test.each<[string, boolean, boolean, (page: Bank) => unknown]>([
  ['after a glance at a notice', false, true, (page) => page.turn('inactive')],
  ['after another app has opened', true, true, (page) => page.follow(upi)],
  ['after none has opened', false, false, (page) => page.follow(upi)],
  ['with the result on its way', true, true, (page) => page.start(result)],
  [
    'after an https link has opened an app',
    true,
    true,
    (page) => {
      page.start('https://bank.example/app');
      page.turn('background');
      page.turn('active');
    },
  ],
])('left %s, the bank may have said yes: %j', async (_when, mayBePaid, hasApp, happens) => {
  const page = openBank(hasApp);
  await happens(page);
  expect(page.leave()).toEqual([mayBePaid]);
});

test('back from another app, the shopper can touch the bank’s page, but waits for a result', () => {
  const page = openBank();
  const visit = (state: string) => {
    page.turn(state);
    page.turn('active');
    return page.isLoading();
  };
  // A glance at a notice must not lay bare a form that is on its way.
  expect(visit('inactive')).toBe(true);
  expect(visit('background')).toBe(false);
  page.start(result);
  expect(visit('background')).toBe(true);
});

test('PayPal shows spinners of its own, and may have been paid in its app all the same', () => {
  const page = openBank(true, { isPayPal: true });
  act(() => page.view().onLoadEnd());
  page.start('https://pay.example/app');
  expect(page.isLoading()).toBe(false);
  page.turn('background');
  expect(page.leave()).toEqual([true]);
});

test('no link leads away while the app is covered or the result is coming', async () => {
  const page = openBank();
  mockPhone.isActive = false;
  await page.follow(upi);
  mockPhone.isActive = true;
  page.start(result);
  await page.follow(upi);
  expect(page.opened()).toEqual([]);
});

test('a result that does not load leads back, also where its start and its failure come in one call', () => {
  const page = openBank();
  act(() => {
    page.view().onNavigationStateChange({ url: result });
    page.view().onError();
  });
  expect(mockNavigation.goBack).toHaveBeenCalled();
  expect(page.leave()).toEqual([true]);
});

test('a page that the phone ends behind another app is left once the shopper is back and may have said yes', () => {
  const page = openBank();
  mockNavigation.goBack.mockClear();
  mockPhone.isActive = false;
  act(() => page.view().onRenderProcessGone());
  expect(mockNavigation.goBack).not.toHaveBeenCalled();
  mockPhone.isActive = true;
  page.turn('active');
  expect(mockNavigation.goBack).toHaveBeenCalled();
});

test('a yes opens the confirmation without the rail of the order before', () => {
  const { store, start, view } = openBank();
  store.dispatch(OrderActions.placeOrderSuccess(new OrderModel()));
  store.dispatch(
    RecommendationActions.getYouMayAlsoLikeProductsForThankYouDone(new ProductRecommendations()),
  );
  const rail = () => RecommendationSelector.getYouMayAlsoLikeForThankYou(store.getState());
  const opened: unknown[] = [rail()];
  mockNavigation.navigate.mockImplementationOnce(() => opened.push(rail()));
  const status = '<authorizationResult><paymentStatus>SUCCESS</paymentStatus></authorizationResult>';
  const data = `<cartValidationResponse>${status}</cartValidationResponse>`;
  start(result);
  act(() => {
    view().onLoad({ nativeEvent: { url: result } });
    view().onMessage({ nativeEvent: { url: result, data } });
  });
  expect(opened).toEqual([expect.any(ProductRecommendations), undefined]);
});

test.each([
  ['TABBY_PAYLATER', undefined, true, false, 1],
  ['TABBY_INSTALLMENTS', undefined, true, false, 1],
  ['CREDIT_CARD', 'software', undefined, undefined, 0],
])(
  '%s: only pages that may show the camera are drawn by the hardware, and these keep a size',
  async (mode, ...look) => {
    const wrapper = ({ children }: { children: ReactNode }) => (
      <Provider store={legacy_createStore(rootReducer)}>{children}</Provider>
    );
    const flows = { bill: { ids: {} } } as Parameters<typeof useOutcome>[1];
    const forward = renderHook(() => useOutcome({}, flows), { wrapper }).result.current;
    const authorizationResult = { paymentStatus: 'FORWARD' } as AuthorizationResult;
    await forward({ status: true, message: 'SUCCESS', authorizationResult }, mode);
    const page = openBank(true, { hasCamera: mockNavigation.navigate.mock.lastCall?.[1].hasCamera });
    page.start(result);
    const view = page.view() as WebViewProps;
    expect([
      view.androidLayerType,
      view.allowsInlineMediaPlayback,
      view.mediaPlaybackRequiresUserAction,
      page.height(),
    ]).toEqual(look);
  },
);
