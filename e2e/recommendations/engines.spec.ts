/*
 * Checks that the recommendation engine is told what the shopper sees and taps, and that the shop
 * gets on without it. openProduct starts the shop and opens a plain product; the failing answers
 * are set before it, so that they cover the start of the shop as well.
 */
import type { Page } from '@playwright/test';
import { specialCode } from '../../sandbox/catalogue/specialProducts';
import { openScreen } from '../support/openScreen';
import { openShop } from '../support/openShop';
import { expect, test } from '../support/shop';

async function openProduct(page: Page, origin: string) {
  await openShop(page, origin);
  await openScreen(page, 'HomeProductDetails', { code: specialCode('orvella', 'plain') });
}

test('a similar product opens from its rail, and the engine learns of the rail and the tap', async ({
  page,
  sandbox,
  byId,
}) => {
  await openProduct(page, sandbox.origin);
  await expect(byId('txtProductTitle')).toContainText('Studio');
  await page.getByText('View Similar').click();
  await byId('fProductCarousel').getByTestId('viwProductImage').first().click();
  await expect(byId('txtProductTitle')).not.toContainText('Studio');

  // All bodies are joined into one text, so the pattern also checks the order: the rail's
  // impressions have to come before the tap.
  const told = async () => JSON.stringify((await sandbox.requests('/decide/')).map(({ body }) => body));
  await expect.poll(told).toMatch(/EndcapImpressions.*EndcapClicks/);
});

/**
 * Three ways to fail: an answer that is long in coming, an error status, and a successful answer
 * whose items are a word.
 */
const troubles = {
  'is slow': { delay: 30_000 },
  'is down': { status: 503 },
  'talks nonsense': {
    body: { meta: { code: 200 }, data: { responses: [{ actions: [{ items: 'many' }] }] } },
  },
};
for (const [trouble, rule] of Object.entries(troubles))
  test(`the shop starts and shows a product while the engine ${trouble}`, async ({ page, sandbox, byId }) => {
    await sandbox.answer({ path: '/decide/', ...rule });
    await openProduct(page, sandbox.origin);
    await expect(byId('txtProductTitle')).toContainText('Studio');
    await expect(page.getByText('View Similar')).toHaveCount(0);
  });
