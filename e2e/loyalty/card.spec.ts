import type { Locator } from '@playwright/test';
import { BitArray, Code128Reader } from '@zxing/library';
import { alertsOf, answerDialog, expectAlert } from '../support/alerts';
import { expect, test } from '../support/shop';
import { openLoyalty } from './openLoyalty';

/** Reads one line of the screen from left to right, as a till does; a mirrored code does not pass. */
async function scan(bars: Locator): Promise<string> {
  const picture = (await bars.locator('..').screenshot()).toString('base64');
  const shades = await bars.page().evaluate(async (data) => {
    const bytes = Uint8Array.from(atob(data), (letter) => letter.charCodeAt(0));
    const image = await createImageBitmap(new Blob([bytes]));
    const canvas = new OffscreenCanvas(image.width, image.height).getContext('2d');
    canvas?.drawImage(image, 0, 0);
    const line = canvas?.getImageData(0, 30 * devicePixelRatio, image.width, 1).data ?? [];
    return [...line].filter((_, index) => index % 4 === 0);
  }, picture);
  const row = new BitArray(shades.length);
  for (const [x, shade] of shades.entries()) if (shade < 128) row.set(x);
  return new Code128Reader().decodeRow(0, row).getText();
}

test.use({ deviceScaleFactor: 2 });

for (const visit of [
  { language: 'en' },
  { language: 'ar', platform: 'ios' },
  { language: 'ar', route: 'loyalty' },
] as const)
  test(`a till reads the card: ${Object.values(visit).join(' ')}`, async ({ page, byId, sandbox }) => {
    await openLoyalty(page, sandbox, visit);
    await expect(async () => expect(await scan(byId('bcBarcodeImage'))).toBe('6299123412341234VO')).toPass();
  });

test('the wallet takes the pass once, and a cancelled offer is no error', async ({ page, byId, sandbox }) => {
  await openLoyalty(page, sandbox, { platform: 'ios' });
  await expect.poll(() => sandbox.requests('loyaltyPassUrl')).toHaveLength(1);

  for (const answer of ['Cancel', 'Add']) {
    await byId('btnAddToWallet').click();
    await answerDialog(page, answer);
    await expect(page.getByRole('alertdialog')).toBeHidden();
    expect(alertsOf(page).join()).not.toContain('already');
  }
  await byId('btnAddToWallet').click();
  await expectAlert(page, 'already');
  await sandbox.answer({ path: 'pkpass', status: 404 });
  await byId('btnAddToWallet').click();
  await expectAlert(page, 'The Pass is invalid');
});
