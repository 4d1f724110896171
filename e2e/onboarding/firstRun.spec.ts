import type { Route } from '@playwright/test';
import { holdCalls } from '../support/holdCalls';
import { shownScreens, stored } from '../support/phone';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { labelsOf } from '../support/tracked';
import { vendorCalls } from '../support/vendorCalls';

test('in Arabic on an iPhone: notifications, a department, the shop', async ({ page, byId }) => {
  await page.goto('/?platform=ios');
  await byId('twfButton_ar_0').click();
  await byId('btnContinue').click();
  await byId('btnNotifyMe').click();
  await page.getByRole('button', { name: 'الجمال' }).click();

  await screenInFront(page).toBe('HomeScreen');
  await expect(page.getByRole('tab')).toHaveCount(5);
  await expect(page.locator('html')).toHaveAttribute('dir', 'rtl');
  await expect.poll(() => vendorCalls(page, 'push', 'prompt')).toHaveLength(1);
  await expect.poll(() => stored(page, 'defaultDepartmentSelected')).toBe('"/department/beauty"');
  const seen = await labelsOf(page, 'Onboarding_Impressions');
  expect(seen).toContain('Slot0_الجمال');
  expect(new Set(seen).size).toBe(seen.length);

  await page.reload();
  await screenInFront(page).toBe('HomeScreen');
  expect(await shownScreens(page)).toEqual(['HomeScreen']);
});

test('in Arabic on Android: after the restart the question for notifications, at no later start', async ({
  page,
  byId,
}) => {
  const permission = 'device:pushPermission';
  // Android's answer to a first "no", too.
  const forget = () => page.evaluate((key) => localStorage.setItem(key, 'unasked'), permission);
  await page.goto('/');
  await forget();
  await byId('twfButton_ar_0').click();
  await byId('btnContinue').click();
  const beauty = page.getByRole('button', { name: 'الجمال' });
  await expect(beauty).toBeVisible(); // a page that restarts cannot be asked
  await expect.poll(() => stored(page, permission)).toBe('allowed');

  await forget();
  await page.reload();
  await beauty.click();
  await screenInFront(page).toBe('HomeScreen');
  expect(await vendorCalls(page, 'push', 'prompt')).toEqual([]);
});

test('without departments to choose from there is still a way into the shop', async ({
  page,
  sandbox,
  byId,
}) => {
  await sandbox.answer({ path: 'getCmsPage', status: 500, times: 1 });
  await page.goto('/');
  await byId('btnContinue').click();
  await expect(byId('btnShopAll')).toBeVisible();

  await sandbox.answer({ path: 'getCmsPage', body: { slots: [] }, times: 1 });
  await page.getByText('Retry').click();
  await expect(page.getByRole('alert')).toBeHidden();
  await byId('btnShopAll').click();
  await screenInFront(page).toBe('HomeScreen');
  await expect.poll(() => stored(page, 'defaultDepartmentSelected')).toBe('"/department/cross"');
});

test('while a shop opens, no other country is chosen', async ({ page, byId }) => {
  await page.goto('/');
  await byId('btnContinue').waitFor();
  const late = await holdCalls(page, /\/ver\/|oauth/);
  await byId('btnContinue').click();
  await late.asked;
  await byId('twfButton_en_1').dispatchEvent('click');
  await late.letThrough();
  await expect(byId('btnShopAll')).toBeVisible();
  expect(JSON.parse((await stored(page, '@locale')) ?? '')).toMatchObject({ country: 'ae' });
});

test('pictures that a broken line kept away come once it is back', async ({ page, context, byId }) => {
  await page.goto('/');
  await byId('btnContinue').waitFor();
  // The pictures are held until the line is broken: none slips through, and the page itself has come.
  const held: Route[] = [];
  await page.route('**/pictures/**', (route) => void held.push(route));
  await byId('btnContinue').click();
  await expect(byId('btnShopAll')).toBeVisible();
  await expect(byId(/^aiLoader/)).toBeVisible();
  await context.setOffline(true);
  await page.waitForFunction(() => !navigator.onLine);
  await page.route('**/pictures/**', (route) => route.abort());
  await Promise.all(held.map((route) => route.abort()));
  await expect(byId(/^aiLoader/)).toBeHidden();
  await expect(byId(/^iScaledImage/)).toBeHidden();

  await page.unrouteAll();
  await context.setOffline(false);
  await expect(byId(/^iScaledImage/)).toBeVisible();
});
