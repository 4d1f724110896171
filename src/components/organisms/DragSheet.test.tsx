import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, ScrollView, TextInput } from 'react-native';
import { DragSheet } from './DragSheet';

const isOpen = () => screen.UNSAFE_getByType(ScrollView).props.scrollEnabled;

test('the sheet opens for its own field, which would lie under the keyboard, and for no other', () => {
  const listeners: (() => void)[] = [];
  jest.spyOn(Keyboard, 'addListener').mockImplementation(((_name: string, listener: () => void) => {
    listeners.push(listener);
    return { remove() {} };
  }) as never);
  const showKeyboard = () => act(() => listeners.forEach((listener) => void listener()));
  render(<DragSheet snapPoints={[80, 160]} renderContent={<TextInput testID="comment" />} />);

  showKeyboard();
  expect(isOpen()).toBe(false);
  fireEvent(screen.getByTestId('comment'), 'focus');
  showKeyboard();
  expect(isOpen()).toBe(true);
});

test('a screen reader opens the sheet by its knob, and lowers it again', () => {
  jest.useFakeTimers();
  render(<DragSheet snapPoints={[80, 160, 400]} />);
  fireEvent(screen.getByRole('button', { name: 'Show more' }), 'accessibilityTap');
  expect(isOpen()).toBe(true);
  act(() => jest.advanceTimersByTime(2000)); // it slides
  fireEvent(screen.getByRole('button', { name: 'Show less' }), 'accessibilityTap');
  expect(isOpen()).toBe(false);
});
