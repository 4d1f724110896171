import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo, TextInput } from 'react-native';
import { CodeBoxes } from './CodeBoxes';
import { emptyCode } from './typedCode';

function Form() {
  const [code, setCode] = useState(emptyCode(5));
  return <CodeBoxes code={code} onChange={setCode} />;
}

test('a phone that tells of several digits at once, and moves the focus late, loses none', () => {
  render(<Form />);
  const box = (name: string) => screen.getByTestId(`inp${name}`);
  const digits = () => ['One', 'Two', 'Three', 'Four', 'Five'].map((name) => box(name).props.value || '_');

  act(() => {
    fireEvent.changeText(box('One'), '1');
    fireEvent.changeText(box('One'), '12');
  });
  expect(digits().join('')).toBe('12___');

  fireEvent(box('Three'), 'focus');
  fireEvent.changeText(box('Three'), '3');
  fireEvent(box('Four'), 'focus');
  fireEvent(box('One'), 'focus');
  fireEvent.changeText(box('One'), '19');
  expect(digits().join('')).toBe('923__');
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
