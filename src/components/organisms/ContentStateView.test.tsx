import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ContentStateView } from './ContentStateView';

const content = <Text>Products</Text>;

test('an error hides a load, a load hides the empty state, and that hides the content', () => {
  const all = {
    error: 'No network',
    loading: true,
    empty: true,
    emptyText: 'Nothing',
    renderComponent: content,
  };
  const drawn = () =>
    ['No network', 'Please Wait', 'Nothing', 'Products'].filter((text) => screen.queryByText(text));

  render(<ContentStateView {...all} />);
  expect(drawn()).toEqual(['No network']);
  screen.rerender(<ContentStateView {...all} error="" />);
  expect(drawn()).toEqual(['Please Wait']);
  screen.rerender(<ContentStateView {...all} error="" loading={false} renderEmpty={null} />);
  expect(drawn()).toEqual(['Nothing']);
  screen.rerender(<ContentStateView renderComponent={content} />);
  expect(drawn()).toEqual(['Products']);
});

test('the error can be tried again', () => {
  jest.useFakeTimers();
  const retry = jest.fn();
  render(<ContentStateView error="No network" onErrorPress={retry} />);
  fireEvent.press(screen.getByText('Retry'));
  fireEvent.press(screen.getByText('Retry'));
  act(() => jest.runAllTimers());
  expect(retry.mock.calls).toEqual([[]]);
  jest.useRealTimers();
});
