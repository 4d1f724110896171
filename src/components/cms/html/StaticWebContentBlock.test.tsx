import { render, screen } from '@testing-library/react-native';
import { StaticWebContentBlock } from './StaticWebContentBlock';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

test('the block stays on its page and hands every link to the app', () => {
  const [url, link] = ['https://shop.example/notice', 'https://shop.example/c/dresses'];
  const onPressLink = jest.fn();
  render(<StaticWebContentBlock url={url} index={0} onPressLink={onPressLink} />);
  const { onShouldStartLoadWithRequest: loads } = screen.UNSAFE_getByType('WebView' as never).props;
  expect([loads({ url }), loads({ url: link })]).toEqual([true, false]);
  expect(onPressLink.mock.calls).toEqual([[link]]);
});
