/*
 * Takes one review through its life: written by a guest, sent after the sign-in, found in the
 * account and deleted. The parts depend on each other, since the deletion works on the review that
 * the first half has sent.
 */
import { specialCode } from '../../sandbox/catalogue/specialProducts';
import { answerDialog, expectAlert } from '../support/alerts';
import { openScreen } from '../support/openScreen';
import { openTab } from '../support/openTab';
import { pressBack } from '../support/phone';
import { startOnProduct } from '../support/productPage';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { shownText } from '../support/shown';
import { signIn } from '../support/signIn';

test('a guest’s review is sent after the sign-in, found among their own, and deleted', async ({
  page,
  context,
  sandbox,
  byId,
}) => {
  await startOnProduct(page, sandbox.origin, specialCode('orvella', 'plain'));
  await byId('txtReviewsHeading').click();
  await byId('btnReviewButton').click();
  await byId('inpComment').fill('It does what it should.');
  await byId('inpHeadline').fill('Sound');
  // Sent without stars first, which must bring up an alert and leave comment and headline in place
  // for the second try.
  await byId('btnIsSubmitButton').click();
  await expectAlert(page, 'how many stars');
  await answerDialog(page, 'OK');
  await page.getByRole('radio', { name: '4/5' }).click();
  await byId('btnIsSubmitButton').click();
  await signIn(byId);
  await answerDialog(page, 'OK');
  await screenInFront(page).toMatch(/ProductDetails/);
  // The list must match in length too, so the review went out exactly once, with its rating as
  // text and the name of the customer who signed in.
  expect((await sandbox.requests('products/.*/reviews')).map(({ body }) => body)).toMatchObject([
    { rating: '4', alias: 'Layla Haddad' },
  ]);

  await pressBack(page);
  await openTab(page, 'account');
  await openScreen(page, 'ReviewScreen');
  await expect(shownText(page, 'Sound')).toBeVisible();
  const deleteFirst = async () => {
    await page.getByText('Delete', { exact: true }).first().click();
    await answerDialog(page, 'OK');
  };
  // Offline, the first OK confirms the deletion and a second one answers the failure. The review
  // must still be there for the next try.
  await context.setOffline(true);
  await deleteFirst();
  await answerDialog(page, 'OK'); // there is no connection
  await context.setOffline(false);
  await deleteFirst();
  await expect(shownText(page, 'Sound')).toBeHidden();
  await expect(shownText(page, 'Worth every penny')).toBeVisible();
});
