import {
  act,
  fireEvent,
  render,
  screen,
  waitFor,
  waitForElementToBeRemoved,
} from '@testing-library/react-native';
import { useState } from 'react';
import { object, string } from 'yup';
import type { DropdownEntry } from '../atoms/dropdown/DropdownProps';
import { FormButton } from './FormButton';
import { FormDropdown } from './FormDropdown';
import { FormTextInput } from './FormTextInput';
import { FormUtils } from './FormUtils';
import { lineRule } from './lineRule';
import { useForm } from './useForm';

const schema = () =>
  object({
    name: lineRule().required('name missing'),
    city: string().required('city missing'),
    area: string().required('area missing'),
  });
const cities = [
  { value: 'dubai', label: 'Dubai' },
  { value: 'sharjah', label: 'Sharjah' },
];
const onSubmit = jest.fn();
const chosenElsewhere: { set?: (option: DropdownEntry) => void } = {};
const host: { send?: () => Promise<void> } = {};

let draws = 0;

function AddressForm() {
  draws++;
  const form = useForm({
    initialValues: { name: '', city: '', area: 'Deira' },
    validate: FormUtils.validate(schema),
    onSubmit,
  });
  const [option, setOption] = useState<DropdownEntry>();
  chosenElsewhere.set = setOption;
  host.send = form.send;
  return (
    <>
      <FormTextInput name="name" formProps={form} onSubmitEditing={form.handleSubmit} />
      <FormDropdown
        name="city"
        formProps={form}
        options={cities}
        selectedVal={option}
        onChange={(chosen) => form.setFieldValue('area', chosen === 'dubai' ? '' : 'Deira')}
      />
      <FormDropdown name="area" formProps={form} options={[]} />
      <FormButton title="Send" isSubmitting={form.isSubmitting} onPress={form.handleSubmit} />
    </>
  );
}

const submit = () => fireEvent.press(screen.getByTestId('btnIsSubmitButton'));

beforeEach(() => {
  onSubmit.mockClear();
  render(<AddressForm />);
});

test('a chosen city is not missing any more, though the choice empties another field', async () => {
  submit();
  expect(await screen.findByText('city missing')).toBeTruthy();
  fireEvent.press(screen.getAllByTestId('btnDrpDownButton')[0]);
  fireEvent.press(await screen.findByTestId('btnDoneButton'));
  expect(await screen.findByText('area missing')).toBeTruthy();
  expect(screen.queryByText('city missing')).toBeNull();
  expect(screen.getByText('Dubai ')).toBeTruthy();
});

test('an option chosen elsewhere is written to the field', async () => {
  submit();
  await screen.findByText('city missing');
  act(() => chosenElsewhere.set?.(cities[1]));
  await waitForElementToBeRemoved(() => screen.queryByText('city missing'));
});

test('a text shows its error once it is left; a blank is none; a key that changes none draws the form once', async () => {
  const input = screen.getByTestId('inpName');
  fireEvent.changeText(input, ' ');
  expect(screen.queryByText('name missing')).toBeNull();
  fireEvent(input, 'blur');
  expect(await screen.findByText('name missing')).toBeTruthy();
  fireEvent.changeText(input, ' Mona');
  await waitForElementToBeRemoved(() => screen.queryByText('name missing'));
  draws = 0;
  fireEvent.changeText(input, ' Mona L');
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(draws).toBe(1);
});

test('however often it is asked to, a form is sent once at a time, as it was checked', async () => {
  const input = screen.getByTestId('inpName');
  fireEvent.changeText(input, 'Mona ');
  act(() => chosenElsewhere.set?.(cities[1]));
  fireEvent(input, 'submitEditing');
  fireEvent(input, 'submitEditing');
  submit();
  await waitFor(() => expect(onSubmit).toHaveBeenCalled());
  submit();
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(onSubmit).toHaveBeenCalledTimes(1);
  expect(onSubmit.mock.calls[0][0]).toEqual({ name: 'Mona', city: 'sharjah', area: 'Deira' });
});

test('what the backend refuses stays told until it is changed', async () => {
  onSubmit.mockImplementationOnce(async (_values, helpers) => helpers.setFieldError('name', 'name taken'));
  const input = screen.getByTestId('inpName');
  fireEvent.changeText(input, 'Mona');
  act(() => chosenElsewhere.set?.(cities[1]));
  submit();
  expect(await screen.findByText('name taken')).toBeTruthy();
  fireEvent(input, 'blur');
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(screen.getByText('name taken')).toBeTruthy();
  fireEvent.changeText(input, 'Mona L');
  await waitForElementToBeRemoved(() => screen.queryByText('name taken'));
});

test('a host that waits hears of the end: refused, sent, or gone', async () => {
  const ended = jest.fn();
  const send = () => act(() => void host.send?.().then(ended));
  send();
  await waitFor(() => expect(ended).toHaveBeenCalledTimes(1));
  expect(onSubmit).not.toHaveBeenCalled();
  fireEvent.changeText(screen.getByTestId('inpName'), 'Mona');
  act(() => chosenElsewhere.set?.(cities[1]));
  onSubmit.mockResolvedValueOnce(undefined);
  send();
  await waitFor(() => expect(ended).toHaveBeenCalledTimes(2));
  onSubmit.mockReturnValueOnce(new Promise(() => {}));
  send();
  await waitFor(() => expect(onSubmit).toHaveBeenCalledTimes(2));
  expect(ended).toHaveBeenCalledTimes(2);
  screen.unmount();
  send();
  await waitFor(() => expect(ended).toHaveBeenCalledTimes(4));
});
