import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo, TextInput } from 'react-native';
import { CodeBoxes } from './CodeBoxes';
import { emptyCode } from './typedCode';

function Form() {
  const [code, setCode] = useState(emptyCode(5));
  return <CodeBoxes code={code} onChange={setCode} />;
}

const box = (name: string) => screen.getByTestId(`inp${name}`);
const digits = () =>
  ['One', 'Two', 'Three', 'Four', 'Five'].map((name) => box(name).props.value || '_').join('');

test('a phone that tells of several digits at once, and moves the focus late, loses none', () => {
  render(<Form />);
  act(() => {
    fireEvent.changeText(box('One'), '1');
    fireEvent.changeText(box('One'), '12');
  });
  expect(digits()).toBe('12___');

  fireEvent(box('Three'), 'focus');
  fireEvent.changeText(box('Three'), '3');
  fireEvent(box('Four'), 'focus');
  fireEvent(box('One'), 'focus');
  fireEvent.changeText(box('One'), '19');
  expect(digits()).toBe('923__');
});

test.each([
  ['Android tells of the key, then of the text', ['key', 'text']],
  ['an iPhone tells of the key twice', ['key', 'key', 'text']],
  ['some keyboards tell of the key at last', ['text', 'key']],
  ['the caret stands before the digit', ['key']],
])('a Backspace takes one digit, also where %s', (_, told) => {
  render(<Form />);
  const press = () =>
    fireEvent(box('Five'), 'keyPress', { nativeEvent: { key: 'Backspace' }, preventDefault: jest.fn() });
  fireEvent.changeText(box('One'), '12345');
  fireEvent(box('Five'), 'focus');
  act(() => {
    for (const what of told) what === 'key' ? press() : fireEvent.changeText(box('Five'), '');
  });
  expect(digits()).toBe('1234_');
  press();
  expect(digits()).toBe('123__');
  // The focus has yet to leave the empty box.
  fireEvent.changeText(box('Five'), '9');
  expect(digits()).toBe('1239_');
});

test.each([
  ['the first box is ready for typing', false, 1],
  ['a screen reader goes on with the page', true, 0],
])('%s', async (_name, isReaderOn, moves) => {
  jest.useFakeTimers();
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValue(isReaderOn);
  const focus = jest.spyOn(TextInput.prototype as unknown as { focus(): void }, 'focus').mockClear();
  render(<Form />);
  await act(() => jest.advanceTimersByTimeAsync(300));
  expect(focus).toHaveBeenCalledTimes(moves);
  jest.useRealTimers();
});
