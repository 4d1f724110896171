import { render, screen } from '@testing-library/react-native';
import { ChangePasswordForm } from '#/screens/account/password/ChangePasswordForm';
import { NewPasswordField } from './NewPasswordField';

const form = { values: {}, errors: {}, touched: {}, setFieldValue() {}, setFieldTouched() {} } as never;

test('an iPhone suggests a new password of letters and digits alone, wherever one is chosen', async () => {
  await render(
    <>
      <NewPasswordField name="password" formProps={form} />
      <ChangePasswordForm onLoading={() => {}} onSubmitSuccess={() => {}} />
    </>,
  );
  const rules = 'required: upper; required: lower; required: digit;';
  const fields = screen.getAllByTestId(/^inp/).map(({ props }) => [props.autoComplete, props.passwordRules]);
  expect(fields).toEqual([
    ['new-password', rules],
    ['current-password', undefined],
    ['new-password', rules],
  ]);
});
