import type { Page } from '@playwright/test';
import { shopper } from '../../sandbox/customers';
import type { VendorHooks } from '../../src/platform/vendors/played/recorded';
import { deviceCalls } from '../support/deviceCalls';
import { openScreen } from '../support/openScreen';
import { openTab } from '../support/openTab';
import { leaveAndReturn, settlePhone } from '../support/phone';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { signIn } from '../support/signIn';
import { vendorCalls } from '../support/vendorCalls';

const tagged = async (page: Page) =>
  (await vendorCalls(page, 'tagManager', 'pushEvent')).map(([record]) => record);

async function start(page: Page, address = '/'): Promise<void> {
  await page.goto(address);
  await screenInFront(page).toBe('HomeScreen');
}

test('a message opens its screen, counts its campaign and is read from then on', async ({
  page,
  byId,
  sandboxUrl,
}) => {
  await settlePhone(page, sandboxUrl);
  await start(page);
  await byId('iEmptyBellandroid').click();
  await expect(page.locator('[data-testid=unreadMark]')).toHaveCount(1);
  await page.getByText('This week’s offers are here').click();
  await screenInFront(page).toMatch(/offers/i);
  await expect.poll(() => tagged(page)).toContainEqual(expect.objectContaining({ campaignName: 'offers' }));

  await expect(page.locator('[data-testid=unreadDot]')).toHaveCount(0);
  await start(page);
  await byId('iEmptyBellandroid').click();
  await expect(page.getByText('This week’s offers are here')).toBeVisible();
  await expect(page.locator('[data-testid=unreadMark]')).toHaveCount(0);
});

test('the phone is registered at the sign-in, follows the switch, and is removed at the sign-out', async ({
  page,
  byId,
  sandbox,
  sandboxUrl,
}) => {
  await settlePhone(page, sandboxUrl);
  await start(page);
  await openTab(page, 'account');
  await byId('btnSignIn').click();
  await byId('inpUsername').waitFor();
  await signIn(byId, { ...shopper, password: 'Wrong1234' });
  await expect
    .poll(() => vendorCalls(page, 'productAnalytics', 'capture'))
    .toContainEqual(['API Error', expect.anything()]);
  await byId('btnConfirmButton').click();
  await signIn(byId);
  await deviceCalls(sandbox).toEqual(['add 200']);

  await openScreen(page, 'myAccountNotificationsSettingScreen');
  const pushes = page.getByRole('switch');
  await deviceCalls(sandbox).toHaveLength(2);
  await pushes.click();
  await expect(pushes).not.toBeChecked();
  await deviceCalls(sandbox).toEqual(['add 200', 'add 200', 'remove 200']);
  await pushes.click();
  await deviceCalls(sandbox).toHaveLength(4);

  await byId('toBackArrow').click();
  await sandbox.forgetRequests();
  const token = await page.evaluate(() => localStorage.getItem('secure:USERACCESSTOKEN') ?? '');
  await byId('toitemNavigationItem').click();
  await expect(byId('btnSignIn')).toBeVisible();
  await deviceCalls(sandbox).toEqual(['remove 200']);

  const told = await page.evaluate(() => JSON.stringify((window as VendorHooks).__vendorCalls));
  for (const secret of ['Wrong1234', shopper.password, token, 'sandbox-secret'])
    expect(told).not.toContain(secret);
});

test('an iPhone is asked once, and after that sent to its settings', async ({
  page,
  sandbox,
  sandboxUrl,
}) => {
  await settlePhone(page, sandboxUrl, { isCustomer: true });
  await start(page, '/?platform=ios');
  await openScreen(page, 'homeNotificationsSettingScreen');
  await deviceCalls(sandbox).toEqual(['remove 200']);
  const pushes = page.getByRole('switch');
  await pushes.click();
  await expect(pushes).toBeChecked();
  await deviceCalls(sandbox).toEqual(['remove 200', 'add 200']);

  await pushes.click();
  await expect.poll(() => page.evaluate('window.__outsideLinks')).toEqual(['app-settings:']);
  await leaveAndReturn(page, { 'device:pushPermission': 'denied' });
  await expect(pushes).not.toBeChecked();
  await deviceCalls(sandbox).toContainEqual('remove 200');
  expect(await vendorCalls(page, 'push', 'prompt')).toHaveLength(1);
});

test('a tap on an in-app message opens its link', async ({ page, sandboxUrl }) => {
  await settlePhone(page, sandboxUrl);
  await start(page);
  expect(await vendorCalls(page, 'marketing', 'setAppStatus')).toEqual([['install']]);
  await page.evaluate(
    (url) =>
      (window as VendorHooks).__vendors?.tap('inAppCampaignClicked', {
        navigation: { navigationType: 'deep_linking', url },
      }),
    `${sandboxUrl}/ae/en/offers`,
  );
  await screenInFront(page).toMatch(/offers/i);
});

test('the shop opens by a link while every vendor throws and the trackers’ code does not come', async ({
  page,
  byId,
  sandboxUrl,
}) => {
  await settlePhone(page, sandboxUrl);
  await page.addInitScript(() => {
    (window as VendorHooks).__vendorFaults = new Proxy({}, { get: () => 'throws' });
  });
  const asked = page.waitForRequest(/trackers-/);
  await page.route(/trackers-/, () => undefined);
  await page.goto(`/?link=${encodeURIComponent(`${sandboxUrl}/ae/en/notificationCentre`)}`, {
    waitUntil: 'commit',
  });
  await asked;
  await page.getByText('Start Shopping').click();
  await screenInFront(page).toBe('HomeScreen');
  await expect(byId('iEmptyBellandroid')).toBeVisible();
});
