import { act, render, screen } from '@testing-library/react-native';
import { StaticWebContentBlock } from './StaticWebContentBlock';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

test('the block follows its own page wherever that leads, and hands every link to the app', () => {
  const [url, page, link] = ['notice', 'en/notice', 'c/dresses'].map(
    (path) => `https://shop.example/${path}`,
  );
  const onPressLink = jest.fn();
  render(<StaticWebContentBlock url={url} index={0} onPressLink={onPressLink} />);
  const { onShouldStartLoadWithRequest: loads, onLoadEnd } = screen.UNSAFE_getByType(
    'WebView' as never,
  ).props;
  expect([loads({ url }), loads({ url: page })]).toEqual([true, true]);
  act(() => onLoadEnd({ nativeEvent: { url: page } }));
  expect([loads({ url: page }), loads({ url: link })]).toEqual([true, false]);
  expect(onPressLink.mock.calls).toEqual([[link]]);
});
