import { specialCode } from '../../sandbox/catalogue/specialProducts';
import { openShop } from '../account/caller';
import { answerDialog, shownText } from '../account/openAccount';
import { openScreen } from '../support/openScreen';
import { openTab } from '../support/openTab';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { signIn } from '../support/signIn';

test('a guest’s review is sent after the sign-in, found among their own, and deleted', async ({
  page,
  sandbox,
  byId,
}) => {
  await openShop(page, sandbox.origin, '');
  await openScreen(page, 'HomeProductDetails', { code: specialCode('orvella', 'plain') });
  await page
    .getByText(/write (a|the first) review/i)
    .last()
    .click();
  await page.getByRole('radio', { name: '4/5' }).click();
  await byId('inpComment').fill('It does what it should.');
  await byId('inpHeadline').fill('Sound');
  await byId('btnIsSubmitButton').click();
  await signIn(byId);
  await answerDialog(page, 'OK');
  await screenInFront(page).toBe('ProductDetailsScreen');
  expect((await sandbox.requests('products/.*/reviews')).map(({ body }) => body)).toMatchObject([
    { rating: '4', alias: 'Layla Haddad' },
  ]);

  await openTab(page, 'account');
  await openScreen(page, 'ReviewScreen');
  await expect(shownText(page, 'Sound')).toBeVisible();
  await page.getByText('Delete', { exact: true }).first().click();
  await answerDialog(page, 'OK');
  await expect(shownText(page, 'Sound')).toBeHidden();
  await expect(shownText(page, 'Worth every penny')).toBeVisible();
});
