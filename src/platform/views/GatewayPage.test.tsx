import { render } from '@testing-library/react-native';
import { GatewayPage } from './GatewayPage';

interface Events {
  onNavigationStateChange(state: object): void;
  onMessage(event: object): void;
}
const mockView = jest.fn((_props: Events) => null);
jest.mock('react-native-webview', () => ({ WebView: (props: never) => mockView(props) }));

const result = 'https://shop.example/result';
const bank = 'https://bank.example/check';

test.each([
  ['the result page', [bank, result], result, 1],
  ['the same on Android, which names its origin only', [result], 'https://shop.example', 1],
  ['a page before it', [bank], bank, 0],
  ['a page after it', [result, bank], bank, 0],
  ['a foreign frame within it', [result], 'https://shop.exam', 0],
])('a message from %s', (_, visited, sender, heard) => {
  const onResult = jest.fn();
  render(<GatewayPage source={{ uri: bank }} isResult={(url) => url === result} onResult={onResult} />);
  const view = mockView.mock.lastCall?.[0];
  for (const url of visited) view?.onNavigationStateChange({ url, loading: false });
  for (const data of ['first', 'second']) view?.onMessage({ nativeEvent: { url: sender, data } });
  expect(onResult).toHaveBeenCalledTimes(heard);
});
