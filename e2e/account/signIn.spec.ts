import { newcomer, shopper } from '../../sandbox/customers';
import { oneTimeCodes } from '../../sandbox/oneTimeCodes';
import type { VendorHooks } from '../../src/platform/vendors/played/recorded';
import { expectAlert } from '../support/alerts';
import { openScreen } from '../support/openScreen';
import { openShop } from '../support/openShop';
import { pressBack, settlePhone, stored, writtenDown } from '../support/phone';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { signIn } from '../support/signIn';
import { tracked } from '../support/tracked';
import { called, checkout, openAsCaller } from './caller';

const goneOn = ['onDismissCallback', 'onCallback', 'onBuyNowCallback'];

test('a wrong password keeps the form; the right one is sent once and leads on', async ({
  page,
  byId,
  sandbox,
}) => {
  await openShop(page, sandbox.origin);
  await openAsCaller(page, 'signIn', { showFavourites: true });
  await byId('inpUsername').fill(shopper.email);
  await page.keyboard.press('Enter');
  await expect(byId('inpPassword')).toBeFocused();
  await page.keyboard.type('NotMine1');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('alertdialog')).toContainText(/password/);
  await byId('btnConfirmButton').click();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await expect(byId('inpUsername')).toHaveValue(shopper.email);

  await sandbox.forgetRequests();
  await byId('inpPassword').fill(shopper.password);
  await byId('btnIsSubmitButton').dblclick();
  await screenInFront(page).toBe('HomeScreen');
  await expect.poll(() => called(page)).toEqual(['addProductToFavourite', ...goneOn]);
  expect(await sandbox.requests('oauth/token')).toHaveLength(1);
  await expect(page.getByText('Buy it again')).toBeVisible();
  await expect
    .poll(() => tracked(page, 'sign in'))
    .toEqual([
      'view: NA',
      'button click: email',
      expect.stringMatching(/^error: ./),
      'button click: email',
      'success: NA',
    ]);
  const written = await writtenDown(page);
  expect(written).not.toContain(shopper.password);
});

test('a guest goes on to the checkout once; closing tells the caller nothing', async ({
  page,
  byId,
  sandbox,
}) => {
  await openShop(page, sandbox.origin);
  await openAsCaller(page, 'signIn', checkout);
  await byId('btnClearButton').click();
  await screenInFront(page).toBe('HomeScreen');
  expect(await called(page)).toEqual([]);

  await openAsCaller(page, 'signIn', checkout);
  await byId('btnCheckoutAsGuest').dblclick();
  await screenInFront(page).toBe('HomeScreen');
  await expect.poll(() => called(page)).toEqual(goneOn);
});

test('a profile that does not come locks nobody out', async ({ page, byId, sandbox }) => {
  await openShop(page, sandbox.origin);
  await sandbox.answer({ method: 'GET', path: 'users/shopper[^/]*$', status: 500 });
  await openAsCaller(page, 'signIn', { isFromVelora: true, showCheckoutAsGuest: true });
  await signIn(byId);
  await page.getByRole('alertdialog').getByRole('button').click();
  await expect(byId('btnCheckoutAsGuest')).toBeHidden();
  await sandbox.answerAsUsual();
  await byId('btnIsSubmitButton').click();
  await screenInFront(page).toBe('HomeScreen');
  await expect.poll(() => called(page)).toEqual(['onDismissCallback', 'onVeloraCallback']);
});

for (const [name, isEnabled, group, screen] of [
  ['the storefront and the experiment both want it', true, 'variant', 'confirmMobileNumber'],
  ['only the storefront wants it', true, 'off', 'HomeScreen'],
  ['only the experiment wants it', false, 'variant', 'HomeScreen'],
] as const)
  test(`a number at the checkout, when ${name}`, async ({ page, byId, sandbox }) => {
    await sandbox.changeConfiguration({
      enableVerifyOTPInSignInCheckout: { android: { enabled: isEnabled } },
    });
    await sandbox.experiments({ SigninOtpFlowCheckout: group });
    await openShop(page, sandbox.origin);
    const decided = page.waitForResponse((answer) => !!answer.request().postData()?.includes('Signin'));
    await openAsCaller(page, 'signIn', checkout);
    await decided;
    await signIn(byId, newcomer);
    await screenInFront(page).toBe(screen);
    if (screen === 'confirmMobileNumber') await pressBack(page);
    await screenInFront(page).toBe('HomeScreen');
    expect((await called(page))?.sort()).toEqual([...goneOn].sort());
  });

test('the loyalty programme has its word after a verified number and after a later sign-in', async ({
  page,
  byId,
  sandbox,
}) => {
  const finds = (accountEnquiryResult: string) =>
    sandbox.answer({ path: 'loyalty/lookup', body: { accountEnquiryResult }, times: 1 });
  await sandbox.changeConfiguration({ veloraPopupFlowChanges: { android: { enabled: true } } });
  await openShop(page, sandbox.origin);
  await finds('NO_ACCOUNT');
  await openScreen(page, 'signIn');
  await signIn(byId, newcomer);
  await byId('inpMobilenumber').fill('509876543');
  await byId('btnIsSubmitButton').click();
  await byId('inpOne').fill(oneTimeCodes.right);
  await byId('btnIsSubmitButton').click();
  await screenInFront(page).toMatch(/BecomeMember/);
  await pressBack(page);
  await screenInFront(page).toBe('HomeScreen');

  await finds('UNLINKED_ACCOUNT');
  await openScreen(page, 'signIn');
  await signIn(byId, newcomer);
  await screenInFront(page).toMatch(/AccountFound/);
});

test('Apple, reached from sign-up on an iPhone, closes both screens', async ({ page, byId, sandbox }) => {
  await settlePhone(page, sandbox.origin);
  await page.goto('/?platform=ios&facebook=withoutEmail');
  await screenInFront(page).toBe('HomeScreen');
  await openScreen(page, 'signUp');
  await byId('btnSignInNow').click();
  await screenInFront(page).toBe('signIn');
  await byId('btnFacebook').click();
  await expect(page.getByRole('alertdialog')).toContainText('email');
  await page.getByRole('alertdialog').getByRole('button').click();

  await byId('btnApple').click();
  await screenInFront(page).toBe('confirmMobileNumber');
  await byId('btnCloseButton').click();
  await screenInFront(page).toBe('HomeScreen');
  await expect.poll(() => stored(page, 'secure:user_id')).toBe('apple.shopper@example.com');
});

test('the link of a forgotten password sets a new one, once, and leads to the sign-in', async ({
  page,
  byId,
  sandbox,
}) => {
  await openShop(page, sandbox.origin);
  await askForLink(shopper.email);
  const [{ link, token }] = await sandbox.call<{ link: string; token: string }[]>('GET', '/letters');
  const choose = async (password: string) => {
    await screenInFront(page).toBe('resetPassword');
    await expect(page.getByRole('alertdialog')).toBeHidden();
    await byId('inpPassword').fill(password);
    await byId('btnIsSubmitButton').click();
  };
  // Neither what the sign-in has said nor the form beneath it stands in the way.
  await openScreen(page, 'signUp');
  await openScreen(page, 'signIn');
  await signIn(byId, { email: shopper.email, password: 'Forgotten1' });
  await expect(page.getByRole('alertdialog')).toBeVisible();
  await page.evaluate(`__openLink(${JSON.stringify(new URL(link).searchParams.get('link'))})`);
  await choose('Another12');
  await screenInFront(page).toBe('signIn');
  await expect(byId('inpUsername')).toHaveValue(shopper.email);
  await expect(byId('inpPassword')).toHaveValue('');
  await signIn(byId, { email: shopper.email, password: 'Another12' });
  await screenInFront(page).toBe('HomeScreen');
  const told = await page.evaluate(() => JSON.stringify((window as VendorHooks).__vendorCalls));
  const { access_token } = JSON.parse(await page.evaluate(() => localStorage.getItem('@token') ?? ''));
  for (const secret of [token, access_token, 'Another12']) expect(told).not.toContain(secret);

  await page.goto(link);
  await choose('YetAnother12');
  await expectAlert(page, /couldn’t reset/);
  await expect(byId('inpPassword')).toHaveValue('YetAnother12');

  /** As from the web site: with the headers of any call that the app has made. */
  async function askForLink(userId: string): Promise<void> {
    await expect.poll(() => sandbox.requests('/carts')).not.toHaveLength(0);
    const [{ path, headers }] = await sandbox.requests('/carts');
    const { 'content-length': _, ...sent } = headers as Record<string, string>;
    await page.request.post(path.replace(/users.*/, 'forgottenpasswordtokens'), {
      headers: sent,
      form: { userId, appId: 'sandbox-app-android' },
    });
  }
});
