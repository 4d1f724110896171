import { examplesOf } from '../../sandbox/catalogue/examplesOf';
import { findProduct } from '../../sandbox/catalogue/findProduct';
import { shopper } from '../../sandbox/customers';
import { answerDialog, expectAlert } from '../support/alerts';
import { pressBack, settlePhone } from '../support/phone';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';

test.beforeEach(({ page, sandbox }) => settlePhone(page, sandbox.origin, { isCustomer: true }));

test('a new order’s rating sheet opens once; the banner leads back to it', async ({ page, sandbox }) => {
  await page.goto('/ae/en/about'); // a page of the app's origin on which the app does not run
  await page.evaluate(() => localStorage.setItem('@review_modal_shown', '1'));
  await page.goto('/');
  const sheet = page.getByRole('dialog');
  await sheet.waitFor();
  await expect(sheet.getByRole('radiogroup')).toHaveCount(2);
  // The browser's frame would run around the whole screen.
  await expect(sheet.locator(':focus')).toHaveCSS('outline-width', '0px');

  await page.reload();
  await page.getByText('Rate your purchases').click();
  await sheet.getByRole('radio', { name: '4/5' }).first().click();
  await sheet.getByText(/submit/i).click();
  await expect(sheet).toBeHidden();
  await expect
    .poll(() => sandbox.requests('postProductReviews'))
    .toMatchObject([
      { status: 200, body: { productToReview: [{ review: { rating: '4', headline: '', comment: '' } }] } },
    ]);

  await page.getByText('Rate your purchases').click();
  await expect(sheet.getByRole('radiogroup')).toHaveCount(1);

  // The stars go along into a written review, after which nothing is left to ask for.
  await sheet.getByRole('radio', { name: '2/5' }).click();
  await sheet.getByText('Write a review').click();
  await page.getByTestId('inpComment').fill('It broke.');
  await pressBack(page);
  await sheet.getByText('Write a review').click();
  await page.getByTestId('inpComment').fill('It broke within a week.');
  await page.getByTestId('inpHeadline').fill('Flimsy');
  await page.getByTestId('btnIsSubmitButton').click();
  await answerDialog(page, 'OK');
  await screenInFront(page).toBe('HomeScreen');
  await expect(page.getByText('Rate your purchases')).toHaveCount(0);
  expect(await sandbox.requests('products/.*/reviews')).toMatchObject([{ body: { rating: '2' } }]);
});

test('what was bought before goes into the basket at once, or by the sheet where there is a choice', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  const bought = examplesOf('purchases', shopper.email, 'orvellaae', 8).map(
    (code) => findProduct('ae', code).product,
  );
  const buttonOf = (hasChoice: boolean) => {
    const hasText =
      bought.find(({ colors }) => colors.length > 1 === hasChoice)?.name.en ?? 'No such purchase';
    return page
      .getByTestId('btnReviewLinkButton')
      .locator('..')
      .filter({ hasText })
      .getByText('Add to basket');
  };
  await buttonOf(false).waitFor();
  await sandbox.answer({ path: '/products/.*fields=FULL', status: 500, times: 1 });
  await buttonOf(false).click();
  await expectAlert(page, 'Something went wrong');
  await buttonOf(false).click();
  await expect.poll(() => sandbox.requests('/entries')).toMatchObject([{ method: 'POST', status: 200 }]);
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await buttonOf(true).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  expect(await sandbox.requests('/entries')).toHaveLength(1);
});
