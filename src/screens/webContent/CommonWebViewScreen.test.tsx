import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { createStore } from '#/app/store';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { CommonWebViewScreen } from './CommonWebViewScreen';

const mockPage = jest.fn((_props: { onError(): void }) => null);
jest.mock('react-native-webview', () => ({ WebView: (props: never) => mockPage(props) }));
const mockNavigation = { isFocused: jest.fn(), goBack: jest.fn(), onFocus: jest.fn(), onBlur: jest.fn() };
jest.mock('#/navigation/AppNavigation', () => ({ useAppNavigation: () => mockNavigation }));

test('a covered page that fails leaves the screens in front of it alone, and tells it on the return', () => {
  const told = jest.spyOn(AlertHelper, 'inform').mockReturnValue();
  mockNavigation.isFocused.mockReturnValue(false);
  mockNavigation.onFocus.mockReturnValue(() => undefined);
  mockNavigation.onBlur.mockReturnValue(() => undefined);
  const params = { data: { navigationData: 'https://shop.example/help' } };
  render(
    <Provider store={createStore()}>
      <CommonWebViewScreen
        navigation={mockNavigation as unknown as AppNavigation}
        route={{ key: 'page', name: 'Page', params }}
      />
    </Provider>,
  );
  mockPage.mock.lastCall?.[0].onError();
  expect([told.mock.calls.length, mockNavigation.goBack.mock.calls.length]).toEqual([0, 0]);
  act(() => mockNavigation.onFocus.mock.lastCall?.[0]());
  expect(told).toHaveBeenCalledWith('', expect.any(String), mockNavigation.goBack);
});
