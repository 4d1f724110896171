import { appProperty } from '../support/appProperty';
import { openScreen } from '../support/openScreen';
import { openShop } from '../support/openShop';
import { pressBack } from '../support/phone';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';

test.beforeEach(({ page, sandbox }) => openShop(page, sandbox.origin));

test('there is a way back from another tab, from a modal and from a page that took another’s place', async ({
  page,
  byId,
}) => {
  const open = async (name: string) => {
    await openScreen(page, name);
    await screenInFront(page).toBe(name);
  };
  const goBackTo = async (name: string) => {
    await byId('toBackArrow').click();
    await screenInFront(page).toBe(name);
  };

  await open('Department');
  await expect(page.getByRole('tab', { selected: true })).toHaveAccessibleName('Shop');
  await goBackTo('shopScreen');

  await open('HomeOffers');
  await open('signIn');
  await expect(page.getByRole('tablist')).toBeHidden();
  await byId('btnClearButton').click();
  await screenInFront(page).toBe('HomeOffers');

  const navigation = await appProperty<{ replace(name: string): void }>(page, 'navigation', 'stackId');
  await navigation.evaluate((screen) => screen.replace('HomeDepartment'));
  await screenInFront(page).toBe('HomeDepartment');
  await goBackTo('HomeScreen');
});

test('tabs keep their pages, a second tap leads to the first one; some pages take the bar’s room', async ({
  page,
}) => {
  await openScreen(page, 'HomeOffers');
  const tab = (name: string) => page.getByRole('tab', { name });
  const steps = { Shop: 'shopScreen', Home: 'HomeOffers' };
  for (const [name, screen] of Object.entries(steps)) {
    await tab(name).click();
    await screenInFront(page).toBe(screen);
  }
  await tab('Home').click();
  await screenInFront(page).toBe('HomeScreen');

  const bar = page.getByRole('tablist');
  for (const name of ['HomeProductDetails', 'BasketPreCheckout', 'MyAccountShipping', 'htmlWebView']) {
    await openScreen(page, name);
    await screenInFront(page).toBe(name);
    await expect(bar).toBeHidden();
  }
  await openScreen(page, 'orderHistory');
  await expect(bar).toBeVisible();
});

test('a double tap on back closes one screen, Android’s button the next', async ({ page, byId }) => {
  for (const name of ['HomeOffers', 'HomeDepartment']) await openScreen(page, name);
  await screenInFront(page).toBe('HomeDepartment');
  await byId('toBackArrow').dblclick();
  await screenInFront(page).toBe('HomeOffers');
  await pressBack(page);
  await screenInFront(page).toBe('HomeScreen');
});

test('a move keeps the one made in the same breath, which is not drawn yet', async ({ page, byId }) => {
  const navigation = await appProperty<{ navigate(name: string): void }>(page, 'navigation', 'stackId');
  await navigation.evaluate((screen) => {
    screen.navigate('Department');
    screen.navigate('signIn');
  });
  await byId('btnClearButton').click();
  await screenInFront(page).toBe('Department');
});

test('a slow double tap on a modal’s way out closes one screen', async ({ page, byId }) => {
  for (const name of ['signIn', 'forgotPassword']) await openScreen(page, name);
  await screenInFront(page).toBe('forgotPassword');
  await byId(/^btn(Back|Clear)Button$/).click();
  await screenInFront(page).toBe('signIn');
  await page.clock.install();
  await page.mouse.down({ clickCount: 2 });
  await page.mouse.up({ clickCount: 2 });
  await page.clock.runFor(1000); // a button answers after a short wait
  await screenInFront(page).toBe('signIn');
});
