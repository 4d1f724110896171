import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { LoadedWebPage } from './LoadedWebPage';

interface Given {
  onLoadEnd(event: object): void;
  renderError(): ReactElement;
}
const mockView = jest.fn((_props: Given): ReactElement | null => null);
jest.mock('react-native-webview', () => ({ WebView: (props: never) => mockView(props) }));

test('a page that does not load says so in the shop’s own words, and can be tried again', () => {
  jest.useFakeTimers();
  let isOffline = true;
  mockView.mockImplementation(({ renderError }) => {
    const [hasFailed] = useState(isOffline);
    return hasFailed ? renderError() : null;
  });
  render(<LoadedWebPage source={{ uri: 'https://shop.example/' }} />);
  const failure = { nativeEvent: { url: 'https://shop.example/', code: -1009 } };
  act(() => mockView.mock.lastCall?.[0].onLoadEnd(failure));
  const shown = () => [!!screen.queryByText(/^Something went wrong/), !!screen.queryByLabelText('loading')];
  expect(shown()).toEqual([true, false]);
  isOffline = false;
  fireEvent.press(screen.getByText('Retry'));
  act(() => jest.runAllTimers());
  expect(shown()).toEqual([false, true]);
});
