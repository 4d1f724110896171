import type { Page } from '@playwright/test';
import { shopper } from '../../sandbox/customers';
import type { VendorHooks } from '../../src/platform/vendors/played/recorded';
import { deviceCalls } from '../support/deviceCalls';
import { openScreen } from '../support/openScreen';
import { openShop } from '../support/openShop';
import { openTab } from '../support/openTab';
import { leaveAndReturn, outsideLinks, pressBack, settlePhone } from '../support/phone';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { signIn } from '../support/signIn';
import { vendorCalls } from '../support/vendorCalls';

const tagged = async (page: Page) =>
  (await vendorCalls(page, 'tagManager', 'pushEvent')).map(([record]) => record);

test('a message opens its screen, counts its campaign and is read from then on; an inbox that fails is tried again', async ({
  page,
  byId,
  sandbox,
}) => {
  await openShop(page, sandbox.origin);
  await byId('iEmptyBellandroid').click();
  await expect(page.locator('[data-testid=unreadMark]')).toHaveCount(1);
  const message = page.getByText('This week’s offers are here');
  const drawn = await message.elementHandle();
  await message.click();
  await screenInFront(page).toMatch(/offers/i);
  await expect.poll(() => tagged(page)).toContainEqual(expect.objectContaining({ campaignName: 'offers' }));

  await expect(page.locator('[data-testid=unreadDot]')).toHaveCount(0);
  await pressBack(page);
  await screenInFront(page).toBe('HomeNotificationCenterScreen');
  // A list that was drawn anew would be back at its top.
  expect(await drawn?.evaluate((node) => node.isConnected)).toBe(true);
  await page.goto('/');
  await screenInFront(page).toBe('HomeScreen');
  await byId('iEmptyBellandroid').click();
  await expect(message).toBeVisible();
  await expect(page.locator('[data-testid=unreadMark]')).toHaveCount(0);

  const inbox = await page.evaluate(() => {
    const kept = localStorage.getItem('device:marketingInbox') ?? '';
    localStorage.setItem('device:marketingInbox', kept.slice(1));
    return kept;
  });
  await page.reload();
  await byId('iEmptyBellandroid').click();
  const retry = page.getByText('Retry');
  await retry.waitFor();
  await page.evaluate((kept) => localStorage.setItem('device:marketingInbox', kept), inbox);
  await retry.click();
  await expect(message).toBeVisible();
});

test('the phone is registered at the sign-in, follows the switch, and is removed at the sign-out', async ({
  page,
  byId,
  sandbox,
}) => {
  await openShop(page, sandbox.origin);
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

test('an iPhone is asked once, and after that sent to its settings', async ({ page, sandbox }) => {
  await openShop(page, sandbox.origin, { isCustomer: true, platform: 'ios' });
  await openScreen(page, 'homeNotificationsSettingScreen');
  await deviceCalls(sandbox).toEqual(['remove 200']);
  const pushes = page.getByRole('switch');
  await pushes.click();
  await expect(pushes).toBeChecked();
  await deviceCalls(sandbox).toEqual(['remove 200', 'add 200']);

  await pushes.click();
  await outsideLinks(page).toEqual(['app-settings:']);
  await leaveAndReturn(page, { 'device:pushPermission': 'denied' });
  await expect(pushes).not.toBeChecked();
  await deviceCalls(sandbox).toContainEqual('remove 200');
  await expect.poll(() => vendorCalls(page, 'push', 'prompt')).toHaveLength(1);
});

test('a tap on an in-app message opens its link', async ({ page, sandbox }) => {
  await openShop(page, sandbox.origin);
  await expect.poll(() => vendorCalls(page, 'marketing', 'setAppStatus')).toEqual([['install']]);
  await page.evaluate(
    (url) =>
      (window as VendorHooks).__vendors?.tap('inAppCampaignClicked', {
        navigation: { navigationType: 'deep_linking', url },
      }),
    `${sandbox.origin}/ae/en/offers`,
  );
  await screenInFront(page).toMatch(/offers/i);
});

test('the shop opens by a link while every vendor throws and the trackers’ code does not come', async ({
  page,
  byId,
  sandbox,
}) => {
  await settlePhone(page, sandbox.origin);
  await page.addInitScript(() => {
    (window as VendorHooks).__vendorFaults = new Proxy({}, { get: () => 'throws' });
  });
  const asked = page.waitForRequest(/trackers-/);
  await page.route(/trackers-/, () => undefined);
  await page.goto(`/?link=${encodeURIComponent(`${sandbox.origin}/ae/en/notificationCentre`)}`, {
    waitUntil: 'commit',
  });
  await asked;
  await page.getByText('Retry').waitFor();
  await byId('toBackArrow').click();
  await screenInFront(page).toBe('HomeScreen');
  await expect(byId('iEmptyBellandroid')).toBeVisible();
});
