import { newcomer } from '../../sandbox/customers';
import { loyaltyCard, loyaltyCodes } from '../../sandbox/loyaltyNumbers';
import { expectAlert } from '../support/alerts';
import { openScreen } from '../support/openScreen';
import { openShop } from '../support/openShop';
import { openTab } from '../support/openTab';
import { appEvents, pressBack } from '../support/phone';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { shownText } from '../support/shown';
import { signIn } from '../support/signIn';
import { tracked } from '../support/tracked';
import { mobileFor, openLoyalty, setRecord, submit } from './openLoyalty';

test('a mobile number, its code and the claim end on the card', async ({ page, byId, sandbox }) => {
  await setRecord(sandbox);
  await openLoyalty(page, sandbox);
  await submit(byId, 'inpMobilenumber', mobileFor('toClaim'));
  await expect(byId('txtNumberUseBoldDetail')).toHaveText(`+971${mobileFor('toClaim')}`);
  await submit(byId, 'inpOne', '1');
  await expect(shownText(page, /complete 4-digit/)).toBeVisible();
  await submit(byId, 'inpOne', loyaltyCodes.expired);
  await expectAlert(page, /code is expired/);
  await expect(byId('inpOne')).toHaveValue('');
  await submit(byId, 'inpOne', loyaltyCodes.right);
  await byId('btnClaimVeloraAccountNew').dblclick();

  await expect(byId('txtCongrats')).toBeVisible();
  await expect(byId('txtCardNumber')).toHaveText('6299 0000 0000 0002');
  await expect(byId('btnAddToWallet')).toHaveCount(0);
  for (const once of ['requestOTP', 'claimLoyaltyAccount'])
    expect(await sandbox.requests(once)).toHaveLength(1);
  const screens = ['landing page', 'phone otp verification', 'Velora found', 'success'];
  expect(await tracked(page, 'Loyalty', ...screens.map((name) => `Loyalty/${name}`))).toEqual([
    'view: NA',
    'Click: Link account with phone',
    'view: NA',
    'Click: Continue',
    'error: loyalty.otp.expired',
    'Click: otp error',
    'Click: Continue',
    'velora found page viewed: NA',
    'Click: Confirm',
    'view: NA',
  ]);
  const payloads = (await appEvents(page)).map(({ payload }) => payload);
  const states = payloads
    .filter((payload) => payload?.key === 'Velorastatus')
    .map((payload) => payload?.value);
  expect([...new Set(states)]).toEqual([
    'Not Found',
    'Authorization pending',
    'Verification pending',
    'Found',
    'Linked',
  ]);
  expect(payloads.filter((payload) => payload?.type === 'Account')).toMatchObject([
    { status: 'Linked', userEmail: '{email}' }, // the record names nobody
  ]);
});

test('refused cards are told under the field, on the error screen, and at last as a lock', async ({
  page,
  byId,
  sandbox,
}) => {
  await setRecord(sandbox);
  await openLoyalty(page, sandbox);
  await byId('rdoCN').click();
  await submit(byId, 'inpCardnumber', loyaltyCard('cardInUse'));
  await screenInFront(page).toBe('loyaltyNewError');
  await byId('btn2TestId').click();
  await byId('rdoCN').click();
  for (const wrong of ['1', '2']) {
    await submit(byId, 'inpCardnumber', wrong.repeat(16));
    await expect(byId('lblCardnumber')).toContainText('invalid Velora card');
  }
  await submit(byId, 'inpCardnumber', '3'.repeat(16));
  await expect(byId('txtLoyaltyErrorTitle')).toHaveText('Too many attempts');
  expect(await sandbox.requests('resetLoyaltyCard')).toEqual([]);
});

test('a link that was left half done goes on with one code; back gives it up', async ({
  page,
  byId,
  sandbox,
}) => {
  await setRecord(sandbox, {
    memberLinkingStatus: 'AUTHORIZATION_PENDING',
    loyaltyVerificationMode: 'EMAIL',
  });
  await openLoyalty(page, sandbox);
  await expect(byId('txtNumberUseTitle')).toHaveText('Confirm your email address');
  await submit(byId, 'inpOne', '4321');
  await expectAlert(page, /code is incorrect/);
  await screenInFront(page).toBe('loyaltyNew');
  expect(await sandbox.requests('requestOTP')).toHaveLength(1);
  await pressBack(page);
  await expect(byId('txtVeloraHeaderTitle')).toBeVisible();
  await pressBack(page);
  await screenInFront(page).toBe('MyAccountScreen');
});

test('a limit that leaves the record waiting is told once; without a line there is still a way out', async ({
  page,
  byId,
  sandbox,
}) => {
  await setRecord(sandbox, { memberLinkingStatus: 'VERIFICATION_PENDING' });
  await sandbox.answer({
    path: 'requestOTP',
    body: { error: { reason: 'loyalty.otp.request.limit.exceeded' } },
  });
  await openLoyalty(page, sandbox);
  await expect(shownText(page, /unable to connect/)).toBeVisible();
  await sandbox.answer({ path: '/loyalty', status: 500 });
  await byId('btnHelpLinkButton').click();
  await expect(byId('txtLoyaltyErrorTitle')).toContainText('can’t load');
  expect(await sandbox.requests('requestOTP')).toHaveLength(1);
  await pressBack(page);
  await screenInFront(page).toBe('MyAccountScreen');
});

for (const start of ['link', 'new account'])
  test(`an account that is created from the claim screen of a ${start} is not unlinked on the way back`, async ({
    page,
    byId,
    sandbox,
  }) => {
    await openShop(page, sandbox.origin);
    await openScreen(page, 'signIn');
    await signIn(byId, newcomer);
    await expect(byId('inpMobilenumber')).toBeVisible();
    await pressBack(page);
    await screenInFront(page).toBe('HomeScreen');
    await openScreen(page, 'loyaltyNew');
    if (start === 'new account') await byId('btnCreateVeloraAccountNew').click();
    await submit(byId, start === 'link' ? 'inpMobilenumber' : 'txtMobileNumber', mobileFor('toClaim'));
    await submit(byId, 'inpOne', loyaltyCodes.right);
    await screenInFront(page).toBe('loyaltyNewClaim');
    await byId('btnCreateVeloraAccountNew').click();
    await screenInFront(page).toBe('loyaltyNewCreate');
    await pressBack(page);
    await screenInFront(page).toBe('loyaltyNewClaim');
    await byId('btnCreateVeloraAccountNew').click();

    const made = { memberLinkingStatus: 'LINKED', message: 'loyalty.sso.create.success' };
    const body = await setRecord(sandbox, { customer: newcomer.email, ...made });
    await sandbox.answer({ path: 'createLoyaltyAccount', body });
    await submit(byId, 'txtMobileNumber', mobileFor('noAccount'));
    await expect(byId('txtAccountFound')).toContainText('created and linked');
    await screenInFront(page).toBe('loyaltyNew');
    expect(await sandbox.requests('resetLoyaltyCard')).toEqual([]);
  });

test('a verified customer whose number has no account creates one with a press', async ({
  page,
  byId,
  sandbox,
}) => {
  await setRecord(sandbox);
  await openLoyalty(page, sandbox);
  await submit(byId, 'inpMobilenumber', mobileFor('noAccount'));
  await submit(byId, 'inpOne', loyaltyCodes.right);
  await expect(byId('txtLoyaltyErrorTitle')).toContainText(mobileFor('noAccount'));
  await sandbox.answer({ path: 'createLoyaltyAccount', body: {}, times: 1 });
  await byId('btn1TestId').first().click();
  await expect.poll(() => tracked(page, 'Loyalty')).toHaveLength(1);
  await byId('btn1TestId').first().click();
  await expect(byId('ttlPoints')).toHaveText('0');
});

test('a link that was finished elsewhere, or answered as just made, outlasts the way out; a return gets over a failed fetch', async ({
  page,
  byId,
  sandbox,
}) => {
  const half = { memberLinkingStatus: 'VERIFICATION_COMPLETED', accountEnquiryStatus: 'UNLINKED_ACCOUNT' };
  await setRecord(sandbox, half);
  await openLoyalty(page, sandbox);
  await expect(byId('btnClaimVeloraAccountNew')).toBeVisible();
  await setRecord(sandbox, { memberLinkingStatus: 'LINKED' });
  await byId('btnHelpLinkButton').click();
  await expect(byId('ttlPoints')).toBeVisible();

  await pressBack(page);
  await setRecord(sandbox, half);
  await sandbox.answer({ path: '/loyalty', status: 500, times: 1 });
  await openScreen(page, 'loyaltyNew');
  await expect(byId('txtLoyaltyErrorTitle')).toContainText('can’t load');
  await openTab(page, 'home');
  await openTab(page, 'account');
  await expect(byId('btnClaimVeloraAccountNew')).toBeVisible();
  const body = await setRecord(sandbox, { memberLinkingStatus: 'JUST_LINKED' });
  await sandbox.answer({ path: 'claimLoyaltyAccount', body });
  await byId('btnClaimVeloraAccountNew').click();
  await expect(byId('ttlPoints')).toBeVisible();
  expect(await sandbox.requests('resetLoyaltyCard')).toEqual([]);
});

for (const wayOn of ['a second press', 'leaving'])
  test(`a claim whose answer was lost ends on the card after ${wayOn}`, async ({ page, byId, sandbox }) => {
    await setRecord(sandbox, {
      memberLinkingStatus: 'VERIFICATION_COMPLETED',
      accountEnquiryStatus: 'UNLINKED_ACCOUNT',
    });
    await openLoyalty(page, sandbox);
    await page.route(/claimLoyaltyAccount/, (route) => route.fetch().then(() => route.abort()), { times: 1 });
    await byId('btnClaimVeloraAccountNew').click();
    await expect.poll(() => tracked(page, 'Loyalty')).toHaveLength(1);
    await byId(wayOn === 'leaving' ? 'btnHelpLinkButton' : 'btnClaimVeloraAccountNew').click();
    await expect(byId('ttlPoints')).toHaveText('1,500');
    expect(await sandbox.requests('resetLoyaltyCard')).toEqual([]);
  });
