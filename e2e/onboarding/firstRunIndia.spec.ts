/*
 * Starts the shop as a new phone does, under the settings CONCEPT orvella and REGION in, and
 * compares the screens that were shown with an exact list. A table drives one test per platform,
 * while the other tests break off the introduction with a reload and start it under an Arabic
 * locale. The settings stand at the top level, so they hold for the nested group too.
 */
import { shownScreens } from '../support/phone';
import { expect, test } from '../support/shop';

test.use({ settings: { CONCEPT: 'orvella', REGION: 'in' } });

const paths = [
  ['Android', '/', ['btnStartShopping', 'btnContinue'], ['USPWalkThrough', 'FeatureOnBoarding']],
  ['an iPhone', '/?platform=ios', ['btnNotNow', 'btnStartShopping'], ['NotifyMe', 'USPWalkThrough']],
] as const;

for (const [phone, address, buttons, screens] of paths)
  test(`on ${phone} a storefront without departments introduces itself, once`, async ({ page, byId }) => {
    await page.goto(address);
    for (const button of buttons) {
      // The carousel is hovered first because the wheel turns at the pointer's position.
      if (button === 'btnStartShopping') {
        await byId('carouselUsp').hover();
        await page.mouse.wheel(390, 0);
        await expect(page.getByText('Easy returns')).toBeInViewport();
        await expect(page.getByText('Click & Collect')).toHaveCount(0);
      }
      await byId(button).click();
    }
    const shown = () => shownScreens(page);
    await expect.poll(shown).toEqual(['CountryLanguage', ...screens, 'HomeScreen']);
    await expect(page.getByRole('tab')).toHaveCount(5);

    // A second load must list HomeScreen alone, which is what "once" in the title means.
    await page.reload();
    await expect.poll(shown).toEqual(['HomeScreen']);
  });

test('a first run that is taken up again goes on where it was', async ({ page, byId, sandbox }) => {
  await page.goto('/?platform=ios');
  await byId('btnNotNow').click();
  await expect(byId('carouselUsp')).toBeVisible();

  // Clears the count, so that the single /ver/ request expected below belongs to the reload.
  await sandbox.forgetRequests();
  await page.reload();
  await expect(byId('carouselUsp')).toBeVisible();
  // The screens and requests are read once, without polling, so the network has to be quiet first
  // or a late one would be missed.
  await page.waitForLoadState('networkidle');
  expect(await shownScreens(page)).toEqual(['USPWalkThrough']);
  expect(await sandbox.requests('/ver/')).toHaveLength(1);
});

test.describe('on an Arabic phone', () => {
  test.use({ locale: 'ar-IN' });

  test('a storefront that speaks English only does so from the first page on', async ({ page, byId }) => {
    await page.goto('/');
    await expect(byId('btnStartShopping')).toHaveText('Start Shopping');
    await expect(page.locator('html')).toHaveAttribute('dir', 'ltr');
  });
});
