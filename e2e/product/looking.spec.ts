/*
 * Drives the product page in a browser against a sandboxed shop and checks what a shopper meets
 * there: pictures and zoom, similar products, the grid, sharing, the simplified layout and how
 * little is redrawn. Where a test needs other experiments, configuration or browser functions, it
 * sets them before startOnProduct loads the page. What the shop reports is read back from the
 * sandbox's recorded requests or from tracked labels, mostly by polling, since a report may arrive
 * after the action that causes it.
 */
import { specialCode } from '../../sandbox/catalogue/specialProducts';
import { countRedraws } from '../support/countRedraws';
import { pressBack } from '../support/phone';
import { chooseSizeAndQuantity, nameOf, startOnProduct } from '../support/productPage';
import { expect, test } from '../support/shop';
import { labelsOf } from '../support/tracked';

const dress = specialCode('orvella', 'colorsAndSizes');

// Arabic runs from right to left, so the zoom is tried in both directions; the swipe further down
// depends on it.
for (const language of ['en', 'ar'] as const)
  test(`behind a video the zoom opens on the picture that was tapped (${language})`, async ({
    page,
    sandbox,
    byId,
  }) => {
    await startOnProduct(page, sandbox.origin, specialCode('orvella', 'video'), { language });
    const video = byId('productVideo').locator('video');
    await expect(video).toBeInViewport();
    await expect(video).toHaveJSProperty('paused', false);
    await video.click();
    await expect(video).toHaveJSProperty('paused', true);

    // nth counts from zero and the reported label from one, so a tap on nth(1) has to be reported
    // as '2'.
    await page.getByTestId('imgProduct').nth(1).click();
    const picture = page.getByTestId('imgZoomImage').nth(1);
    await expect(picture).toBeInViewport({ ratio: 0.4 });
    await expect.poll(() => labelsOf(page, 'Image Clicked')).toEqual(['2']);

    // boundingBox gives null while the picture is not visible; counting that as 0 lets the polls
    // below go on instead of throwing.
    const width = async () => (await picture.boundingBox())?.width ?? 0;
    const natural = await width();
    await picture.locator('../..').dblclick();
    await expect.poll(width).toBeGreaterThan(2 * natural);

    // Who unfolds the phone now sees the whole picture, and can turn to the next.
    await page.setViewportSize({ width: 600, height: 844 });
    // The expected width is the one measured before the double tap, at the earlier viewport, so
    // the resize has to undo the zoom completely and not just reduce it.
    await expect.poll(width).toBe(natural);
    await expect(picture).toBeInViewport({ ratio: 0.6 });
    // In Arabic the next picture lies to the left, so the wheel has to turn by a negative amount.
    // The distance is the width of the viewport set above.
    await page.mouse.wheel(language === 'ar' ? -600 : 600, 0);
    await expect(page.getByTestId('imgZoomImage').nth(2)).toBeInViewport({ ratio: 0.6 });
    await pressBack(page);
    await expect(picture).toBeHidden();
    await expect(byId('txtProductTitle')).toBeVisible();
    // The product page lay under the zoom during the resize, and its header has to have taken the
    // new width all the same.
    expect((await byId('viwHeader').boundingBox())?.width).toBe(600);
  });

test('similar products take the place of the hint, and one of them opens', async ({
  page,
  sandbox,
  byId,
}) => {
  await startOnProduct(page, sandbox.origin, dress);
  await page.getByText('View similar').click();
  await expect(page.getByText('Tap to zoom')).toHaveCount(0);
  await page.getByRole('dialog').getByTestId('txtPrice').first().click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(byId('txtProductTitle')).not.toHaveText(nameOf(dress));
});

test('below the upper badge the maker’s logo and the way to similar products stand side by side', async ({
  page,
  sandbox,
}) => {
  await startOnProduct(page, sandbox.origin, dress);
  // The order matters: the boxes are unpacked below as badge, logo and similar.
  const parts = [
    page.getByText('TOP RATED', { exact: true }),
    page.getByTestId('imgLogo').filter({ has: page.locator('[src$="/logo/orvella.png"]') }),
    page.getByRole('button', { name: 'View similar' }),
  ];
  // Parts that load later can push the others about, so all three boxes are measured afresh on
  // each attempt. A part that is not visible has no box, and the throw makes toPass try again.
  await expect(async () => {
    const [badge, logo, similar] = await Promise.all(parts.map((part) => part.boundingBox()));
    if (!badge || !logo || !similar) throw new Error('Not all of them are there yet');
    // Coordinates grow downwards, so the higher of the two has to start below the badge's lower
    // edge: with a badge at 100 that is 20 high, both must lie beyond 120.
    expect(Math.min(logo.y, similar.y)).toBeGreaterThan(badge.y + badge.height);
    expect(similar.x).toBeGreaterThan(logo.x + logo.width);
  }).toPass({ timeout: 20_000 });
});

test('the grid shows ten products at a time and tells the engine their places', async ({ page, sandbox }) => {
  await startOnProduct(page, sandbox.origin, dress);
  await page.getByText('Load More Products').click();
  // Turns each recorded impression request into the list of its slots. The pattern takes an index
  // with or without quotes, so "slotIndex":"10" and "slotIndex":11 in one body give [10, 11].
  const places = async () =>
    (await sandbox.requests('/personalisation'))
      .map(({ body }) => JSON.stringify(body))
      .filter((text) => text.includes('EndcapImpressions'))
      .map((text) => [...text.matchAll(/"slotIndex":"?(\d+)/g)].map(([, at]) => Number(at)))
      // The home screen's rail reports all its twelve at once.
      .filter((slots) => slots.length < 12);
  // Twelve products make one report of the slots 0 to 9 and, after the tap, one of 10 and 11. As
  // the whole list is compared, a slot that is reported twice fails the test too.
  await expect.poll(places).toEqual([
    [0, 1, 2, 3, 4, 5, 6, 7, 8, 9],
    [10, 11],
  ]);
  await expect(page.getByText('Load More Products')).toHaveCount(0);
});

test('without its experiments the page has the collection and the hint', async ({ page, sandbox }) => {
  await sandbox.experiments({ ModularPDP: 'off', you_may_also_like: 'off', view_similar_products: 'off' });
  await startOnProduct(page, sandbox.origin, dress);
  await page.getByText(/complete the collection/i).waitFor();
  await expect(page.getByText('Tap to zoom')).toBeVisible();
  // An absence cannot be waited for, so it is checked last, once the collection and the hint are
  // there.
  expect(await labelsOf(page, 'PDP Impressions')).toEqual([]);
});

test('the link is shared; a sheet that is closed is no failure, a broken one is', async ({
  page,
  sandbox,
  byId,
}) => {
  // The script runs before the page's own, so the page finds this share function in place. Each
  // call takes the next failure from the list: first the AbortError with which browsers report a
  // closed sheet, then an ordinary error.
  await page.addInitScript(`
    const failures = [new DOMException('closed', 'AbortError'), new Error('no app')];
    navigator.share = async ({ url }) => { window.shared = url; throw failures.shift(); };`);
  await startOnProduct(page, sandbox.origin, dress);
  await byId('txtProductTitle').waitFor();
  await byId('toShareIcon').click();
  // Seeing the shared link proves that the first call has used up the AbortError, so the second
  // tap meets the ordinary error.
  await expect.poll(() => page.evaluate('window.shared')).toContain(dress);
  await byId('toShareIcon').click();
  await expect(page.getByRole('alertdialog')).toContainText('went wrong');
});

test('the simplified page folds its overview and reports each section once', async ({ page, sandbox }) => {
  await sandbox.changeConfiguration({ simplifiedPDPModule: { isEnabled: true } });
  await sandbox.experiments({ USP_PAYMENT_OVERVIEW_CUSTOMIZED_PDP: 'off' });
  await startOnProduct(page, sandbox.origin, dress, { platform: 'ios' });
  const heading = page.locator('[data-testid=txtOverviewHeading]');
  const summary = page.locator('[data-testid=htmlProductSummary]');
  await heading.waitFor();
  await expect(summary).toHaveCount(0);
  await heading.click();
  await expect(summary).toBeVisible();
  await expect.poll(() => labelsOf(page, 'PDP Clicks')).toContain('Overview clicked');

  // arrayContaining leaves the order open and allows further labels; repeated ones are ruled out
  // below.
  await expect
    .poll(() => labelsOf(page, 'PDP Impressions'))
    .toEqual(expect.arrayContaining(['Social Share', 'Image', 'Overview', 'You May Also Like']));
  const seen = await labelsOf(page, 'PDP Impressions');
  // A Set drops repeats and keeps the order, so the two lists are equal only if no label came
  // twice: ['Image', 'Overview', 'Image'] would shrink to two entries and fail.
  expect(seen).toEqual([...new Set(seen)]);
});

test('a change of size or quantity redraws no gallery, review or rail', async ({ page, sandbox }) => {
  await sandbox.experiments({ ModularPDP: 'off' });
  await startOnProduct(page, sandbox.origin, dress);
  await page.getByText('Load More Products').waitFor();
  await chooseSizeAndQuantity(page, 0);
  // Pictures redraw themselves as they arrive: it counts once the page has come to rest.
  let turn = 0;
  await expect(async () => {
    // The choice before the loop was 0, and the attempts then take 1, 2, 1 and so on. Each one
    // thus differs from the one before it, so there is a real change to count.
    const { watched, redrawn } = await countRedraws(page, () =>
      chooseSizeAndQuantity(page, 1 + (turn++ % 2)),
    );
    // Zero redraws would mean nothing if hardly anything were watched, hence the lower limit.
    expect(watched).toBeGreaterThan(100);
    expect(redrawn).toBe(0);
  }).toPass({ timeout: 60_000 });
});
