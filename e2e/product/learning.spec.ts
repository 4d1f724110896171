import { findProduct } from '../../sandbox/catalogue/findProduct';
import { specialCode } from '../../sandbox/catalogue/specialProducts';
import { listingOn } from '../support/listing';
import { openScreen } from '../support/openScreen';
import { pressBack } from '../support/phone';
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

  const count = page.getByText(/found this review helpful/);
  const [useful, total] = (await count.innerText()).match(/\d+/g)?.map(Number) ?? [];
  // Out from under the chat button.
  await byId('btnReviewLike').evaluate((button) => button.scrollIntoView({ block: 'center' }));
  await byId('btnReviewLike').dblclick({ force: true });
  await expect(count).toContainText(`${useful + 1} of ${total + 1}`);
  await expect(byId('btnReviewDislike')).toBeDisabled();
  await expect.poll(() => sandbox.requests('updateReviewUsefullness')).toHaveLength(1);

  await byId('btnToggleReviews').click();
  await expect(page.getByTestId('productReviewTitle')).toHaveCount(6);
});

test('the suggestions open their listings', async ({ page, sandbox }) => {
  await startOnProduct(page, sandbox.origin, rug);
  await page
    .getByTestId(/^btnSizeVariant_/)
    .first()
    .click();
  const { department } = findProduct('ae', rug).product;
  for (const title of [/^Size \d/, new RegExp(`^${department.name.en}$`)]) {
    await page.getByText(title).filter({ visible: true }).click();
    await screenInFront(page).toMatch(/ProductSearch/);
    await expect(listingOn(page).pictures.first()).toBeVisible();
    await pressBack(page);
  }
});

test('the pay-later plan is explained, and not on top of a screen that covers the page', async ({
  page,
  sandbox,
  byId,
}) => {
  await startOnProduct(page, sandbox.origin, rug);
  await byId('btnInstallmentContainer').click();
  await expect(page.getByRole('dialog').frameLocator('iframe').getByRole('heading')).toHaveText(
    'Pay in four parts',
  );
  await openScreen(page, 'homeDeliveryAndReturn');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('the banks’ page opens from the services', async ({ page, sandbox, byId }) => {
  await startOnProduct(page, sandbox.origin, rug);
  await byId('txtInstallmentInfo').getByRole('link').click();
  await screenInFront(page).toMatch(/EMIDetail/);
  await expect(page.getByRole('link').getByTestId('iScaledImage').first()).toBeVisible();
});
