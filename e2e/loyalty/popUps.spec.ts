import { newcomer } from '../../sandbox/customers';
import { oneTimeCodes } from '../../sandbox/oneTimeCodes';
import { openScreen } from '../support/openScreen';
import { openShop } from '../support/openShop';
import { openTab } from '../support/openTab';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { signIn } from '../support/signIn';
import { tracked } from '../support/tracked';
import { mobileFor, setRecord, submit } from './openLoyalty';

test.beforeEach(async ({ page, sandbox }) => {
  await sandbox.changeConfiguration({ veloraPopupFlowChanges: { android: { enabled: true } } });
  await setRecord(sandbox);
  await openShop(page, sandbox.origin);
  await openScreen(page, 'signIn');
});

test('the account under a number that was just verified is offered until it is linked', async ({
  page,
  byId,
  sandbox,
}) => {
  await signIn(byId, newcomer);
  await submit(byId, 'inpMobilenumber', mobileFor('toClaim'));
  await submit(byId, 'inpOne', oneTimeCodes.right);
  await expect(byId('txtSalutationName')).toHaveText('Hey Omar!');
  await sandbox.answer({ path: 'loyalty/claim', body: { linkingSuccessful: false }, times: 1 });
  await byId('btnLinkYourVeloraAccount').click();
  await expect
    .poll(() => tracked(page, 'Loyalty/popup error'))
    .toEqual([expect.stringContaining('unable to link')]);
  await byId('btnLinkYourVeloraAccount').click();
  await screenInFront(page).toBe('HomeScreen');
  await expect.poll(() => tracked(page, 'Loyalty/success')).toEqual(['popup link: NA']);
  await openScreen(page, 'loyaltyNew');
  await expect(byId('txtCardNumber')).toHaveText('6299 0000 0000 0002');

  // The card that is left open in the home tab goes with its owner.
  await openScreen(page, 'MyAccountScreen');
  await byId('toitemNavigationItem').click();
  await expect(byId('btnSignIn')).toBeVisible();
  await openTab(page, 'home');
  await screenInFront(page).toBe('HomeScreen');
});

test('who has no account joins after signing in, and finds it being made', async ({ page, byId }) => {
  await signIn(byId);
  await byId('btnCreateYourVeloraAccount').click();
  await screenInFront(page).toBe('HomeScreen');
  await openScreen(page, 'loyaltyNew');
  await expect(byId('txtLoyaltyErrorTitle')).toContainText('creating your');
  await byId('btn1TestId').first().click();
  await screenInFront(page).toBe('HomeScreen');
});
