/*
 * Types Indian phone numbers into a real form, one key at a time, and checks what the field holds
 * at the end.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { object } from 'yup';
import { ConfigHelper } from '#/config/ConfigHelper';
import { FormTextInput } from './FormTextInput';
import { FormUtils } from './FormUtils';
import { useForm } from './useForm';

function Field() {
  const form = useForm({
    initialValues: { mobile: '' },
    validate: FormUtils.validate(() => object()),
    onSubmit: () => {},
  });
  return <FormTextInput name="mobile" formProps={form} inputType="phone" />;
}

test.each([
  ['09123456789', '9123456789'],
  ['919123456789', '9123456789'],
  // Behind a whole number that begins like the dialling code stand two digits too many.
  ['0912345678901', '912345678901'],
])('key by key the Indian number %s becomes %s', async (keys, held) => {
  ConfigHelper.setCountryCode('in');
  render(<Field />);
  const field = screen.getByTestId('inpMobile');
  // Each key goes behind what the field holds by then, not behind the raw keys, so a shortening in
  // the middle affects all later ones. Awaiting `act` lets the form settle before the next key.
  for (const key of keys) await act(async () => void fireEvent.changeText(field, field.props.value + key));
  expect(field.props.value).toBe(held);
});
