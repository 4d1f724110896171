import { shopper } from '../../sandbox/customers';
import { oneTimeCodes } from '../../sandbox/oneTimeCodes';
import { answerDialog, expectAlert } from '../support/alerts';
import { deviceCalls } from '../support/deviceCalls';
import { openAccount } from '../support/openAccount';
import { openShop } from '../support/openShop';
import { openTab } from '../support/openTab';
import { writtenDown } from '../support/phone';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { shownText } from '../support/shown';
import { signIn } from '../support/signIn';
import { tracked } from '../support/tracked';

test('a new name is saved without the number; a new number is confirmed by code', async ({
  page,
  byId,
  sandbox,
}) => {
  const sent = async () =>
    (await sandbox.requests('/users/')).flatMap(({ method, body }) => (method === 'PATCH' ? [body] : []));
  await openAccount(page, sandbox.origin, 'Layla Haddad');
  await shownText(page, 'Edit your information').click();
  await byId('inpLastname').fill('Al Mansouri');
  const month = page.getByRole('combobox').last();
  await month.selectOption({ index: 0 });
  await byId('btnIsSubmitButton').click();
  await expect(byId('lblDateofbirthmonth')).toBeVisible();
  await month.selectOption('03');
  await byId('btnIsSubmitButton').dblclick();
  await screenInFront(page).toBe('accountSetting');
  await expect(shownText(page, 'Layla Al Mansouri')).toBeVisible();
  expect(await sent()).toMatchObject([{ dateOfBirthDay: '07', dateOfBirthMonth: '03', gender: 'FEMALE' }]);
  expect((await sent())[0]).not.toHaveProperty('mobileNumber');

  await shownText(page, 'Edit your information').click();
  await byId('inpMobileno').fill('5022');
  await byId('inpMobileno').blur();
  await expect(byId('lblMobileno')).toContainText('9');
  await byId('inpMobileno').fill('509712340');
  await byId('btnIsSubmitButton').click();
  await expect.poll(() => sandbox.requests('verify/mobile')).toMatchObject([{ status: 200 }]);
  expect((await sent())[1]).toMatchObject({ mobileNumber: '+971509712340' });
  await byId('inpOne').click();
  await page.keyboard.type(oneTimeCodes.right);
  await byId('btnIsSubmitButton').click();
  await screenInFront(page).toBe('accountSetting');
});

test('a changed password signs the customer out and is written down nowhere', async ({
  page,
  sandbox,
  byId,
}) => {
  const password = 'Another22';
  await openAccount(page, sandbox.origin, 'Layla Haddad');
  await shownText(page, 'Change your password').click();
  await byId('inpOldpassword').fill('NotMine1');
  await byId('inpNewpassword').fill(password);
  await byId('btnIsSubmitButton').click();
  await expect(page.getByRole('alertdialog')).toContainText('current password');
  await answerDialog(page, 'OK');
  await deviceCalls(sandbox).toEqual(['remove 200', 'add 200']);
  await byId('inpOldpassword').fill(shopper.password);
  await byId('btnIsSubmitButton').click();

  await screenInFront(page).toBe('signIn');
  await expectAlert(page, /password has been reset/);
  await deviceCalls(sandbox).toEqual(['remove 200', 'add 200', 'remove 200']);
  await signIn(byId, { ...shopper, password });
  await screenInFront(page).toBe('MyAccountScreen');
  for (const row of ['Layla Haddad', 'Help']) await expect(shownText(page, row)).toBeVisible();
  const written = await writtenDown(page);
  expect(written).not.toMatch(/NotMine1|Another22|Shopper1/);
});

test('a forgotten password: the link is sent, sent again, and closing leaves the sign-in', async ({
  page,
  byId,
  sandbox,
}) => {
  await openShop(page, sandbox.origin);
  await openTab(page, 'account');
  await byId('btnSignIn').click();
  await byId('btnForgotPassword').click();
  await screenInFront(page).toBe('forgotPassword');
  await byId('inpUsername').fill(shopper.email);
  await byId('btnIsSubmitButton').click();
  await byId('btnResend').click();
  await byId('btnIsSubmitButton').click();
  await byId('btnClearButton').click();
  await screenInFront(page).toBe('MyAccountScreen');
  expect(await sandbox.call('GET', '/letters')).toMatchObject([
    { email: shopper.email },
    { email: shopper.email },
  ]);
  await expect
    .poll(() => tracked(page, 'Forgot password'))
    .toEqual(['click: Submit', 'click: Resend', 'click: Submit']);
});
