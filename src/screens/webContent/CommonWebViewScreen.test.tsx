import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { createStore } from '#/app/store';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { CommonWebViewScreen } from './CommonWebViewScreen';

const mockPage = jest.fn((_props: { onError(): void }) => null);
jest.mock('react-native-webview', () => ({ WebView: (props: never) => mockPage(props) }));
const mockDocument = jest.fn((_props: { uri: string }) => null);
jest.mock('#/platform/views/PdfPage', () => ({ PdfPage: (props: never) => mockDocument(props) }));
const mockNavigation = { isFocused: jest.fn(), goBack: jest.fn(), onFocus: jest.fn(), onBlur: jest.fn() };
jest.mock('#/navigation/AppNavigation', () => ({ useAppNavigation: () => mockNavigation }));

const open = (navigationData: string) =>
  render(
    <Provider store={createStore()}>
      <CommonWebViewScreen
        navigation={mockNavigation as unknown as AppNavigation}
        route={{ key: 'page', name: 'Page', params: { data: { navigationData } } }}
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
