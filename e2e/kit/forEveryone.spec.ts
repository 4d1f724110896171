import { specialCode } from '../../sandbox/catalogue/specialProducts';
import { openScreen } from '../support/openScreen';
import { openShop } from '../support/openShop';
import { expect, test } from '../support/shop';

test('tick boxes and radio buttons tell how they stand', async ({ page }) => {
  await page.goto('/?story=Form');
  for (const choice of [page.getByRole('checkbox'), page.getByRole('radio').first()]) {
    await expect(choice).toHaveAttribute('aria-checked', 'false');
    await choice.click();
    await expect(choice).toBeChecked();
  }
});

test('a phone number loses its dialling code and no digit else; the caret stays where a number is corrected', async ({
  page,
  byId,
}) => {
  await page.goto('/?story=Form');
  await byId('inpMobile').focus();
  await page.keyboard.insertText('+971501234567');
  await expect(byId('inpMobile')).toHaveValue('501234567');
  await page.keyboard.type('8');
  await expect(byId('inpMobile')).toHaveValue('5012345678');

  const card = byId('inpGiftcard');
  await card.fill('11111222223');
  await expect(card).toHaveValue('11111 22222 3');
  await card.evaluate((field: HTMLInputElement) => field.setSelectionRange(3, 3));
  await page.keyboard.press('Backspace');
  await page.keyboard.type('89');
  await expect(card).toHaveValue('11891 12222 23');
});

test('a dialog has a name', async ({ page, byId }) => {
  await page.goto('/?story=WebViewModal');
  await byId('btnSize guide').click();
  await expect(page.getByRole('dialog')).toHaveAccessibleName('Details');
});

for (const language of ['en', 'ar'])
  test(`a sentence goes on in the line of its link (${language})`, async ({ page, byId }) => {
    await page.goto(`/?story=LongTexts&lang=${language}`);
    const lines = (piece: string) =>
      byId(`txt${piece}AttributedLabelReferrals`).evaluate((text) =>
        [...text.getClientRects()].map(({ top }) => top),
      );
    expect((await lines('End'))[0]).toBe((await lines('Active')).at(-1));
  });

test('the browser’s own dialog is named, and set in the Arabic face', async ({ page, sandbox, byId }) => {
  await openShop(page, sandbox.origin, { language: 'ar', platform: 'ios' });
  await openScreen(page, 'selectCountry');
  await byId('toCountry-sa').click();
  await expect(page.getByRole('alertdialog')).toHaveAccessibleName(/\p{Script=Arabic}/u);
  await expect(byId('modAlert').getByText(/السعودية/)).toHaveCSS('font-family', /NotoKufiArabic/);
});

test('on an iPhone every button has a spoken name', async ({ page, sandbox, byId }) => {
  const nameless = /^ *- (button|link|checkbox)( \[.*\])*:?$/m;
  await openShop(page, sandbox.origin, { platform: 'ios' });
  await byId('iEmptyBellios').waitFor();
  await expect.poll(() => page.locator('body').ariaSnapshot()).not.toMatch(nameless);
  await openScreen(page, 'HomeProductDetails', { code: specialCode('orvella', 'video') });
  await byId('btnIncreaseButton').waitFor();
  await expect.poll(() => page.locator('body').ariaSnapshot()).not.toMatch(nameless);
});
