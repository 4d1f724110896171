import { FormUtils } from '#/components/forms/FormUtils';
import { I18nService } from '#/i18n/I18nService';
import { getChangePasswordSchema } from './getChangePasswordSchema';

beforeAll(() => I18nService.init());

test.each([
  ['', '', 'requireNewPassword'],
  ['abc', 'abc', 'passwordsCanNotBeSame'],
  ['abcdef', 'abcde', 'passwordTooShort'],
  ['Old-Pass1', 'NewPass1'.repeat(5), 'passwordTooLong'],
] as const)('after "%s" the new password "%s" gives %s', (oldPassword, newPassword, key) => {
  const errors = FormUtils.validate(getChangePasswordSchema)({ oldPassword, newPassword });
  if (oldPassword.length > 5) expect(errors).not.toHaveProperty('oldPassword');
  expect(errors.newPassword).toBe(I18nService.t(`myAccount:${key}`));
});
