import type { Locator } from '@playwright/test';
import { newcomer, shopper } from '../../sandbox/customers';
import { exampleMobile } from '../../sandbox/mobiles';
import { oneTimeCodes } from '../../sandbox/oneTimeCodes';
import { expectAlert } from '../support/alerts';
import { openScreen } from '../support/openScreen';
import { openShop } from '../support/openShop';
import { pressBack } from '../support/phone';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { signIn } from '../support/signIn';
import { tracked } from '../support/tracked';
import { called, checkout, openAsCaller } from './caller';

const takenNumber = exampleMobile('ae').replace('+971', '');

async function fillIn(byId: (id: string) => Locator, email = 'sara@example.com'): Promise<void> {
  await byId('inpFullname').fill('Sara Al Amin');
  await byId('inpLogin').fill(email);
  await byId('inpPassword').fill('Secret12');
}

test('a new customer signs up, confirms her number and goes on where she was', async ({
  page,
  byId,
  sandbox,
}) => {
  await openShop(page, sandbox.origin);
  await openAsCaller(page, 'signIn');
  await byId('btnSignUpNow').click();
  await screenInFront(page).toBe('signUp');
  await fillIn(byId, shopper.email);
  await byId('inpMobilenumber').fill(takenNumber);
  await byId('btnIsSubmitButton').click();
  await page.getByRole('alertdialog').getByRole('button').click();
  await expect(byId('lblLogin')).toContainText('already');

  await byId('inpLogin').fill('sara@example.com');
  await byId('btnIsSubmitButton').click();
  await byId('btnUpdateMobileNumberButton').click(); // with a different number
  await byId('inpMobilenumber').fill('509712345');
  await byId('btnIsSubmitButton').click();
  await expect(byId('txtMobileNumber')).toHaveText('+971509712345');

  await expect(byId('inpOne')).toBeFocused();
  await page.keyboard.type('9999');
  await byId('btnIsSubmitButton').click();
  await expect(page.getByText(/complete 5-digit/)).toBeVisible();
  await byId('inpFive').fill('9');
  await page.keyboard.press('Backspace');
  await expect(byId('inpFive')).toBeFocused();
  await expect(byId('inpFive')).toHaveValue('');
  await page.keyboard.press('Backspace');
  await expect(byId('inpFour')).toBeFocused();
  await expect(byId('inpFour')).toHaveValue('');
  await page.keyboard.type('99');
  await byId('btnIsSubmitButton').click();
  await expectAlert(page, /code is incorrect/);
  await expect(byId('inpOne')).toHaveValue('');

  await byId('btnResend').click();
  await expect(page.getByText(/new code in 0:\d/)).toBeVisible();
  await byId('inpOne').fill(oneTimeCodes.right);
  await byId('btnIsSubmitButton').dblclick();
  await expect
    .poll(() => called(page))
    .toEqual(['addProductToFavourite', 'onDismissCallback', 'onBuyNowCallback', 'onCallback']);
  await screenInFront(page).not.toMatch(/signIn|signUp|confirmMobileNumber/);
  expect(await sandbox.requests('verifyOtp')).toHaveLength(2);
  await expect.poll(() => tracked(page, 'sign up')).toContain('error: email.address.already.exist');
  await expect
    .poll(() => tracked(page, 'sign up/ phone in use', 'add phone', 'Phone Verification'))
    .toEqual([
      'view: NA',
      'click: create account with different number',
      'view: NA',
      'click: update',
      'view: NA',
      'Confirm OTP click: Confirm',
      'error: wrong otp',
      'error: WRONG_OTP_FOR_MOBILE_NUMBER_VERIFICATION',
      'Resend OTP click: Resend',
      'Confirm OTP click: Confirm',
    ]);
});

test('at the checkout no number is asked for, and an account whose profile came late is not made twice', async ({
  page,
  byId,
  sandbox,
}) => {
  await openShop(page, sandbox.origin);
  await sandbox.answer({ method: 'GET', path: 'users/sara[^/]*$', status: 500 });
  await openAsCaller(page, 'signUp', checkout);
  await fillIn(byId);
  await expect(byId('inpMobilenumber')).toBeHidden();
  await byId('btnIsSubmitButton').click();
  await page.getByRole('alertdialog').getByRole('button').click();
  await sandbox.answerAsUsual();
  await byId('btnIsSubmitButton').click();
  await screenInFront(page).toBe('HomeScreen');
  await expect.poll(() => called(page)).toEqual(['onDismissCallback', 'onBuyNowCallback', 'onCallback']);
});

test('a month that lacks the chosen day is not taken; back leads to the sign-in', async ({
  page,
  byId,
  sandbox,
}) => {
  await openShop(page, sandbox.origin);
  await openScreen(page, 'signIn');
  await byId('btnSignUpNow').click();
  const [day, month] = [0, 1].map((index) => page.getByRole('combobox').nth(index));
  await day.selectOption('31');
  await month.selectOption('02');
  await expectAlert(page, /valid date/);
  await expect(month).not.toHaveValue('02');
  await expect(day).toHaveValue('31');
  await pressBack(page);
  await screenInFront(page).toBe('signIn');
});

test('a profile takes over another account’s number after its code and a question', async ({
  page,
  byId,
  sandbox,
}) => {
  await sandbox.changeConfiguration({ enableMobileNumberInUseNewFlow: { android: { enabled: false } } });
  await openShop(page, sandbox.origin);
  await openScreen(page, 'signIn', checkout);
  await signIn(byId, newcomer);
  await screenInFront(page).toBe('HomeScreen');
  const params = { mobileNumber: takenNumber, viewMode: 'VERIFY_MOBILE', otpOriginSource: 'PROFILE' };
  await openScreen(page, 'myAccountConfirmMobileNumber', params);
  await byId('inpOne').fill(oneTimeCodes.right);
  await byId('btnIsSubmitButton').click();
  await screenInFront(page).toBe('mobileNumberInUse');
  await byId('btnUpdateMobileNumberButton').click();
  await expectAlert(page, /profile has been updated/);
  await screenInFront(page).not.toBe('mobileNumberInUse');
});
