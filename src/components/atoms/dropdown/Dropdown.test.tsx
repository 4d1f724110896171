import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import type { ReactTestInstance } from 'react-test-renderer';
import { FaceContext } from '../FaceContext';
import { Dropdown } from './Dropdown';

type DropdownProps = ComponentProps<typeof Dropdown>;

const data = [
  { value: 1, label: 'One' },
  { value: 2, label: 'Two' },
];

const draw = (props: Partial<DropdownProps>, os: 'ios' | 'android' = 'ios') => {
  const onDonePress = jest.fn();
  const dropdown = (changed: Partial<DropdownProps> = {}) => (
    <FaceContext.Provider value={{ os }}>
      <Dropdown data={data} onDonePress={onDonePress} {...props} {...changed} />
    </FaceContext.Provider>
  );
  const { rerender } = render(dropdown());
  return { onDonePress, change: (changed: Partial<DropdownProps>) => rerender(dropdown(changed)) };
};

test.each([
  ['what is chosen', { label: 'Size', value: 2 }, 'Size, Two'],
  ['a placeholder until then', { label: 'Size', placeholder: 'Choose' }, 'Size, Choose'],
  ['the placeholder once where nothing else names it', { placeholder: 'Choose' }, 'Choose'],
  ['that it is locked', { label: 'Size', value: 1, disable: true }, 'Size, One'],
])('a screen reader is told %s', (_name, props, name) => {
  const isLocked = 'disable' in props;
  draw(props);
  expect(screen.getByRole('button', { name, disabled: isLocked })).toBeTruthy();
  screen.unmount();
  draw(props, 'android');
  expect(screen.getByTestId('picker').props).toMatchObject({ accessibilityLabel: name });
});

const open = async () => {
  fireEvent.press(screen.getByTestId('btnDrpDownButton'));
  return screen.findByTestId('dpnValues');
};
/** As an iPhone tells it: first to what lies around the wheel. */
const turn = (wheel: ReactTestInstance, newValue: string) =>
  fireEvent(wheel, 'changeCapture', { nativeEvent: { newValue }, stopPropagation() {} });
const press = async (name: 'Done' | 'Cancel') => {
  fireEvent.press(screen.getByTestId(`btn${name}Button`));
  await act(() => new Promise((resolve) => setTimeout(resolve, 150)));
};

test.each([
  ['the value that it was created with', { value: 2 }, 2],
  ['the first entry when there is none', { value: '' }, 1],
  ['nothing when there are no entries', { data: [] }, undefined],
])('Done without a turn commits %s', async (_name, props, committed) => {
  const { onDonePress } = draw(props);
  await open();
  await press('Done');
  expect(onDonePress.mock.calls).toEqual(committed === undefined ? [] : [[committed]]);
  expect(screen.queryByTestId('dpnValues')).toBeNull();
});

test('Cancel commits nothing, and the wheel stays where it was turned to', async () => {
  const { onDonePress } = draw({ value: 1 });
  turn(await open(), '2');
  await press('Cancel');
  expect(onDonePress).not.toHaveBeenCalled();
  await open();
  await press('Done');
  expect(onDonePress).toHaveBeenCalledWith('2');
});

test('the wheel opens at the newest value, also after a choice that was refused', async () => {
  const { onDonePress, change } = draw({ value: 1 });
  change({ value: 2 });
  turn(await open(), '1');
  await press('Done');
  await open();
  await press('Done');
  expect(onDonePress.mock.calls).toEqual([['1'], [2]]);
});

test('a wheel is left alone while it turns; other entries or another value are a new one', async () => {
  const { change } = draw({ value: 2 });
  const standsAt = () => screen.getByTestId('dpnValues').props.selectedIndex;
  turn(await open(), '1');
  expect(standsAt()).toBe(1);
  const more = [...data, { value: 3, label: 'Three' }];
  change({ value: 2, data: more });
  expect(standsAt()).toBe(0);
  change({ value: 3, data: more });
  expect(standsAt()).toBe(2);
});

test('an entry that left the list is not committed', async () => {
  const { onDonePress, change } = draw({ value: 1 });
  change({ value: '', data: [{ value: 3, label: 'Three' }] });
  await open();
  await press('Done');
  expect(onDonePress).toHaveBeenCalledWith(3);
});

test('the Android picker commits at once, and the empty text for its placeholder', () => {
  const { onDonePress } = draw({ value: 1, placeholder: 'Choose' }, 'android');
  const picker = screen.getByTestId('picker');
  fireEvent(picker, 'valueChange', '2', 2);
  fireEvent(picker, 'valueChange', 'Choose', 0);
  expect(onDonePress.mock.calls).toEqual([[2], ['']]);
});

test.each([
  ['is drawn anew after a choice that was refused', false],
  ['stays as it is after any other', undefined],
])('the Android picker %s', async (_name, answer) => {
  const { onDonePress } = draw({ value: 1 }, 'android');
  const picker = screen.getByTestId('picker');
  onDonePress.mockResolvedValue(answer);
  await act(async () => fireEvent(picker, 'valueChange', '2', 1));
  expect(screen.getByTestId('picker') === picker).toBe(answer !== false);
});
