import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { Button } from './Button';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test('quick taps make one call, also when the button is redrawn between them', () => {
  const order = jest.fn();
  render(<Button title="Order" onPress={() => order('first')} />);
  fireEvent.press(screen.getByText('Order'));
  pass(60);
  screen.rerender(<Button title="Order" onPress={() => order('redrawn')} />);
  fireEvent.press(screen.getByText('Order'));
  pass(99);
  expect(order).not.toHaveBeenCalled();
  pass(1);
  expect(order.mock.calls).toEqual([['redrawn']]);

  pass(50);
  fireEvent.press(screen.getByText('Order'));
  pass(100);
  expect(order).toHaveBeenCalledTimes(2);
});

test('a tap counts although the button has left the screen, and tells its index first', () => {
  const calls: string[] = [];
  render(
    <Button
      title="Go"
      index={3}
      onPressIndex={(index) => calls.push(`index ${index}`)}
      onPress={() => calls.push('press')}
    />,
  );
  fireEvent.press(screen.getByText('Go'));
  screen.unmount();
  pass(100);
  expect(calls).toEqual(['index 3', 'press']);
});

test('a disabled button is grey and does nothing; its own and the brand colours still win', () => {
  const onPress = jest.fn();
  const look = { title: 'Pay', icon: 'clear', iconColor: 'red', disabled: true, onPress } as const;
  render(<Button {...look} />);
  fireEvent.press(screen.getByText('Pay'));
  pass(100);
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.getByText('Pay')).toHaveStyle({ color: '#cccccc' });
  expect(screen.getByTestId('testIdIcon', { includeHiddenElements: true })).toHaveStyle({ color: '#cccccc' });

  const background = () => {
    const [container] = (screen.toJSON() as ReactTestRendererJSON).children as ReactTestRendererJSON[];
    return StyleSheet.flatten(container.props.style).backgroundColor;
  };
  screen.rerender(<Button {...look} containerStyle={{ backgroundColor: 'pink' }} />);
  expect(background()).toBe('pink');
  screen.rerender(
    <Button {...look} containerStyle={{ backgroundColor: 'pink' }} viewClassName="checkout:ctaButton" />,
  );
  expect(background()).toBe('#1FB9E3');
});
