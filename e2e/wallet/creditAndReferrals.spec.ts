import { openAccount } from '../support/openAccount';
import { pressBack } from '../support/phone';
import { expect, test } from '../support/shop';
import { shownText } from '../support/shown';

test('the statement follows its period, also after a look at an order, and a retry begins again with the first', async ({
  page,
  sandbox,
  byId,
}) => {
  await openAccount(page, sandbox.origin, 'My credit');
  const amounts = page.getByTestId(/^txtCreditAmount_/);
  const period = byId('dpnMyCredit').locator('select');
  await expect(byId('ttlCreditBalance')).toHaveText('AED 200');
  await expect(amounts).toHaveText(['- AED 40', '+ AED 100']);
  await period.selectOption('3');
  await expect(amounts).toHaveCount(3);
  await byId('txtOrderNumber_0').click();
  await expect(period).toBeHidden();
  await pressBack(page);
  await expect(period).toHaveValue('3');

  const present = { amount: { value: 5 }, transactionDate: '2024-03-02', transactionType: 'CREDIT' };
  const month = { transactionMonthYear: '03-2024', walletTransactions: [present] };
  await sandbox.answer({ path: 'durationInMonths=6', status: 200, body: { walletTransactions: [month] } });
  await period.selectOption('6');
  await expect(amounts).toHaveText(['+ AED 5']);
  await expect(byId('txtOrderNumber_0')).toHaveCount(0);

  await sandbox.answer({ path: 'durationInMonths=240', status: 400 });
  await period.selectOption('240');
  await shownText(page, /^(retry|try again)$/i).click();
  await expect(amounts).toHaveCount(2);
  await expect(period).toHaveValue('1');

  await pressBack(page);
  await sandbox.answer({
    path: 'getWallet\\?',
    status: 400,
    body: { errors: [{ message: 'user.wallet.not.exists' }] },
  });
  await shownText(page, 'My credit').click();
  await expect(byId('txtWhyUseCredit')).toBeVisible();
});

test('a customer reads the whole history and shares the link, until referrals are switched off', async ({
  page,
  sandbox,
  byId,
}) => {
  await page.addInitScript('navigator.share = async ({ text }) => { window.shared = text }');
  await openAccount(page, sandbox.origin, 'My referrals');
  const rows = page.getByTestId('ReferralHistory');
  await expect(rows).toHaveCount(10);
  await byId('txtShowMore').click();
  await expect(rows).toHaveCount(13);
  await byId('btnReferralShare').click();
  await expect.poll(() => page.evaluate('window.shared')).toMatch(/15%.*http.*referrer=/s);

  await pressBack(page);
  await sandbox.answer({ path: 'getReferralDiscount', status: 200, body: { referralEnabled: false } });
  await shownText(page, 'My referrals').click();
  await expect(byId('txtReferralMessage')).toContainText('aren’t available at Orvella');
  await expect(byId('btnReferralShare')).toHaveCount(0);
});
