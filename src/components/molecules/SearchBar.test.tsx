import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, createRef, useState } from 'react';
import { TextInput } from 'react-native';
import { platformOS } from '#/platform/device/platformOS';
import { SearchBar, type SearchBarHandle } from './SearchBar';

jest.mock('#/platform/device/platformOS', () => ({ platformOS: jest.fn(() => 'ios') }));
jest.useFakeTimers();

const focusing = TextInput.prototype as unknown as { focus(): void; blur(): void };
const focus = jest.spyOn(focusing, 'focus');
const blur = jest.spyOn(focusing, 'blur');
beforeEach(() => {
  focus.mockClear();
  blur.mockClear();
});

/** Keeps the text, as every owner does. */
function Owner({ text = '', ...props }: ComponentProps<typeof SearchBar> & { text?: string }) {
  const [searchString, setText] = useState(text);
  return (
    <SearchBar
      searchString={searchString}
      onChangeText={setText}
      onRightButtonPress={() => setText('')}
      {...props}
    />
  );
}

const field = () => screen.UNSAFE_getByType(TextInput);
const cancel = () => screen.queryByText('Cancel');

test('iOS offers to cancel while a field with a text is focused', () => {
  const bubbleShowCancel = jest.fn();
  render(<Owner bubbleShowCancel={bubbleShowCancel} />);
  fireEvent(field(), 'focus');
  fireEvent.changeText(field(), 'dress');
  expect(cancel()).toBeNull();

  fireEvent(field(), 'blur');
  fireEvent(field(), 'focus');
  expect(cancel()).toBeOnTheScreen();
  expect(bubbleShowCancel.mock.calls.flat()).toEqual([false, true]);
  fireEvent.press(screen.getByText('Cancel'));
  act(() => jest.advanceTimersByTime(200));
  expect(field().props.value).toBe('');
});

test('Android never shows Cancel', () => {
  jest.mocked(platformOS).mockReturnValue('android');
  render(<Owner text="dress" />);
  fireEvent(field(), 'focus');
  expect(cancel()).toBeNull();
  jest.mocked(platformOS).mockReturnValue('ios');
});

test('the right button searches by voice, or clears the text and goes back to the field', () => {
  const triggerModal = jest.fn();
  render(<Owner triggerModal={triggerModal} />);
  const press = (id: string) => {
    fireEvent.press(screen.getByTestId(id));
    act(() => jest.advanceTimersByTime(100));
  };
  press('icomic');
  expect(triggerModal).toHaveBeenCalledWith(true);
  fireEvent.changeText(field(), 'x');
  press('icocancel');
  expect(field().props.value).toBe('');
  act(() => jest.advanceTimersByTime(600));
  expect(focus).toHaveBeenCalledTimes(1);
});

test('the search key hands over the text and leaves the field, if anybody takes it', () => {
  const submit = () => fireEvent(field(), 'submitEditing', { nativeEvent: { text: 'bag' } });
  const onSubmit = jest.fn();
  const { rerender } = render(<Owner text="bag" />);
  submit();
  expect(blur).toHaveBeenCalledTimes(0);
  rerender(<Owner text="bag" onSubmit={onSubmit} />);
  submit();
  expect(onSubmit).toHaveBeenCalledWith({ text: 'bag' });
  expect(blur).toHaveBeenCalledTimes(1);
});

test('the field is focused on request: half a second later, and by the property only once', () => {
  const ref = createRef<SearchBarHandle>();
  const { rerender } = render(<SearchBar ref={ref} shouldFocusKeyboard />);
  jest.advanceTimersByTime(1000);
  expect(focus).toHaveBeenCalledTimes(0);
  for (const searchString of ['a', 'ab'])
    rerender(<SearchBar ref={ref} shouldFocusKeyboard searchString={searchString} />);
  jest.advanceTimersByTime(1000);
  expect(focus).toHaveBeenCalledTimes(1);
  ref.current?.onFocusTextInput();
  jest.advanceTimersByTime(499);
  expect(focus).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(1);
  expect(focus).toHaveBeenCalledTimes(2);
});
