import { shopper } from '../../sandbox/customers';
import { answerDialog, expectAlert } from '../support/alerts';
import { openAccount } from '../support/openAccount';
import { openShop } from '../support/openShop';
import { openTab } from '../support/openTab';
import { appEvents, pressBack } from '../support/phone';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { shownText } from '../support/shown';
import { tracked } from '../support/tracked';

test('every row of the menu leads to its screen', async ({ page, sandbox }) => {
  test.slow();
  await openAccount(page, sandbox.origin);
  const screens = {
    'Layla Haddad': /^accountSetting$/,
    'Address book': /^myAccountAddressBookScreen$/,
    'My orders': /^orderHistory$/,
    Communications: /^CommunicationsScreen$/,
    Payment: /^myAccountPayment$/,
    'My credit': /^myCredit$/,
    'My referrals': /^ReferralScreen$/,
    'Click & Collect': /^clickCollect$/,
    'My reviews': /^ReviewScreen$/,
    'Velora rewards': /^loyalty(New)?$/,
    Help: /^myAccountSubScreen$/,
    'Terms and conditions': /WebView/i,
    'Change country': /^selectCountry$/,
    'Notification settings': /^myAccountNotificationsSettingScreen$/,
  };
  for (const [row, screen] of Object.entries(screens)) {
    await shownText(page, row).click();
    await screenInFront(page).toMatch(screen);
    await pressBack(page);
    await screenInFront(page).toBe('MyAccountScreen');
  }
});

test('signing out leaves nothing of the customer on the phone', async ({ page, byId, sandbox }) => {
  await openAccount(page, sandbox.origin);
  const tokens = await page.evaluate(() => {
    localStorage.setItem('@recentSearches', '["maternity"]');
    return ['USERACCESSTOKEN', 'REFRESHTOKEN'].map((name) => localStorage.getItem(`secure:${name}`) ?? '');
  });
  await sandbox.forgetRequests();
  await byId('toitemNavigationItem').click();
  await expect.poll(() => tracked(page, 'sign out')).toEqual(['click: sign out']);
  await expect(byId('btnSignIn')).toBeInViewport();
  await expect.poll(() => sandbox.requests('users/anonymous/carts')).not.toEqual([]);

  const kept = JSON.stringify(await page.evaluate(() => ({ ...localStorage })));
  for (const trace of [...tokens, shopper.email, 'Layla', 'maternity']) expect(kept).not.toContain(trace);
  await page.reload();
  await openTab(page, 'account');
  await byId('btnSignIn').click();
  await screenInFront(page).toBe('signIn');
});

for (const [phone, platform] of [
  ['Android', 'android'],
  ['an iPhone', 'ios'],
] as const)
  test(`on ${phone} the language changes after a yes, and the customer stays signed in`, async ({
    page,
    byId,
    sandbox,
  }) => {
    await openShop(page, sandbox.origin, { isCustomer: true, platform });
    await openTab(page, 'account');
    await byId('tochangeLanguageNavigationItem').click();
    await answerDialog(page, 'Cancel');
    await byId('tochangeLanguageNavigationItem').click();
    await answerDialog(page, 'متابعة');
    await expect(page.locator('html')).toHaveAttribute('dir', 'rtl');
    await screenInFront(page).toBe('HomeScreen');
    await openTab(page, 'account');
    await expect(shownText(page, 'دفتر العناوين')).toBeVisible();
  });

test('a card becomes the default one, and is deleted only after a yes', async ({ page, byId, sandbox }) => {
  await openAccount(page, sandbox.origin, 'Payment');
  await byId('btnSetAsDefault').click();
  await expect(page.getByTestId(/lblDefault|btnSetAsDefault/).last()).toHaveText('DEFAULT');
  const buttons = page.getByRole('alertdialog').getByRole('button');
  await page.getByTestId('btnDelete').first().click();
  await buttons.first().click();
  await byId('btnDelete').click();
  await buttons.last().click();
  await expect(page.getByTestId('lblEndingIn')).toHaveText(['Ending in 1111', 'Ending in 4444']);
  expect(await appEvents(page)).toContainEqual(
    expect.objectContaining({ payload: expect.objectContaining({ ga: 'MyAccount > Payment' }) }),
  );
});

test('newsletter ticks outlast a failed update and are sent again', async ({ page, byId, sandbox }) => {
  await openAccount(page, sandbox.origin, 'Communications');
  await byId('toCheckbox').click();
  await sandbox.answer({ path: 'updateSubscriptions', status: 400, times: 1 });
  await byId('btnUpdateSubscriptions').click();
  await expectAlert(page, 'Failing with 400');
  await byId('btnUpdateSubscriptions').click();
  await expectAlert(page, 'Your preferences have been updated');
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2);
});
