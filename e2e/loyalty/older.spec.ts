import { loyaltyCard, loyaltyCodes } from '../../sandbox/loyaltyNumbers';
import { answerDialog } from '../support/alerts';
import { openScreen } from '../support/openScreen';
import { openTab } from '../support/openTab';
import { pressBack } from '../support/phone';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { openLoyalty, setRecord, submit } from './openLoyalty';

test.use({ settings: { CONCEPT: 'orvella', REGION: 'in' } });
test.beforeEach(async ({ page, sandbox }) => {
  await setRecord(sandbox);
  await openLoyalty(page, sandbox, { route: 'loyalty', country: 'in' });
});

test('in India a link is undone, begun again, left, resumed and confirmed', async ({
  page,
  byId,
  sandbox,
}) => {
  await submit(byId, 'inpCardnumber', loyaltyCard('toClaim'));
  await sandbox.answer({ path: 'resetLoyaltyCard', delay: 2000, times: 1 });
  await answerDialog(page, 'TAKE ME BACK');
  await submit(byId, 'inpMobilenumber', '9876543202');
  await answerDialog(page, 'LINK ACCOUNT');
  await submit(byId, 'inpOtpvalue', '99999');
  await expect(byId('lblOtpvalue')).toBeVisible();
  await byId('toBackArrow').click();
  await screenInFront(page).toBe('MyAccountScreen');

  await openScreen(page, 'loyalty');
  await sandbox.answer({ path: 'verifyOTP', loseAnswer: true, times: 1 });
  await submit(byId, 'inpOtpvalue', loyaltyCodes.right);
  await expect(byId('txtToken')).toContainText('Torvane Rewards');
  await expect(byId('ttlCardNumber')).toHaveText('6299 0000 0000 0002');
  await pressBack(page);
  await screenInFront(page).toBe('MyAccountScreen');
  await openScreen(page, 'loyalty');
  await expect(byId('txtPoints')).toHaveText('1500');
});

test('a refused registration keeps the form; the next one ends in the shop', async ({
  page,
  byId,
  sandbox,
}) => {
  await openTab(page, 'home');
  await openScreen(page, 'loyalty');
  await byId('btnCreateTorvaneRewardsAccount').click();
  await expect(byId('txtFullName')).toHaveAttribute('autocomplete', 'name');
  await expect(byId('txtEmail')).toHaveAttribute('autocomplete', 'email');
  await byId('txtPincode').fill('560001');
  await byId('btnIsSubmitButton').click();
  await expect(byId('lblDob')).toContainText('18');
  await byId('dtpDob').click();
  await page.locator('input[type=date]').fill('1990-11-07');
  await byId('btnDoneButton').click();
  await expect(byId('btnDoneButton')).toBeHidden();
  await submit(byId, 'txtMobileNumber', '9876543202');
  await answerDialog(page, 'Close');
  await expect(byId('dtpDob')).toContainText('07/11/1990');
  await submit(byId, 'txtMobileNumber', '9876543210');
  await expect(byId('txtToken')).toContainText('created');
  expect(await sandbox.requests('createLoyaltyAccount')).toHaveLength(2);
  await byId('btnStartShopping').click();
  await screenInFront(page).toBe('HomeScreen');
});
