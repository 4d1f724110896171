import { specialCode } from '../../sandbox/catalogue/specialProducts';
import { startOnProduct } from '../support/productPage';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';

const rug = specialCode('orvella', 'colorsAndSizes');

test('the stars lead to the reviews, which unfold by five and take one vote each', async ({
  page,
  sandbox,
  byId,
}) => {
  await startOnProduct(page, sandbox.origin, rug);
  await byId('txtReviewsHeading').waitFor();
  await page.getByTestId('lblReviews').first().click();
  await expect(byId('txtReviewsHeading')).toBeInViewport();

  const count = page.getByText(/people found this review helpful/);
  const [useful, total] = (await count.innerText()).match(/\d+/g)?.map(Number) ?? [];
  await byId('btnReviewLike').dblclick({ force: true });
  await expect(count).toContainText(`${useful + 1} of ${total + 1}`);
  await expect(byId('btnReviewDislike')).toBeDisabled();
  await expect.poll(() => sandbox.requests('updateReviewUsefullness')).toHaveLength(1);

  await byId('btnToggleReviews').click();
  await expect(page.getByTestId('productReviewTitle')).toHaveCount(6);
});

test('a suggestion opens its listing', async ({ page, sandbox }) => {
  await startOnProduct(page, sandbox.origin, rug);
  await page
    .getByTestId(/^btnSizeVariant_/)
    .first()
    .click();
  await page.getByText(/^Size \d/).click();
  await screenInFront(page).toMatch(/ProductSearch/);
});

test('the banks’ page opens from the services', async ({ page, sandbox, byId }) => {
  await startOnProduct(page, sandbox.origin, rug);
  await byId('txtInstallmentInfo').getByRole('link').click();
  await screenInFront(page).toMatch(/EMIDetail/);
  await expect(page.getByRole('link').getByTestId('iScaledImage').first()).toBeVisible();
});
