/*
 * Changes what the sandbox says about the app's version and checks which screen then holds up the
 * start, and how the shop gets going again. The tests share one pattern: prepare the phone, alter
 * the version answer, load or return to the app, and read the screen in front. The change has to
 * be in place before the load or return that is meant to notice it.
 */
import type { Page } from '@playwright/test';
import { alertsOf } from '../support/alerts';
import { openShop } from '../support/openShop';
import { leaveAndReturn, outsideLinks, settlePhone, shownScreens } from '../support/phone';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';

const everywhere = (value: unknown) => ({ ios: value, android: value });
const maintenance = { isMaintenance: everywhere(true) };
/**
 * The minimum is set far up, at 99.0.0, so that the app under test counts as too old.
 */
const oldVersion = { supportedVersion: everywhere({ minimum: '99.0.0', force: [] }) };

/**
 * The first row merges both changes and still expects AppMaintenanceScreen, so maintenance takes
 * precedence over an upgrade.
 */
const stops: readonly [title: string, change: object, screen: string, text: string][] = [
  [
    'maintenance, also with an upgrade due',
    { ...maintenance, ...oldVersion },
    'AppMaintenanceScreen',
    'We are making a few improvements',
  ],
  [
    'a retired brand',
    { isConceptDisabled: everywhere(true) },
    'DecommissionScreen',
    'Enjoy 10% off your first order',
  ],
];

for (const [title, change, screen, text] of stops)
  test(`${title} stops the start`, async ({ page, sandbox }) => {
    await settlePhone(page, sandbox.origin);
    // Requests made while the phone was being settled must not count in the token check at the
    // end.
    await sandbox.forgetRequests();
    await sandbox.changeVersion(change);
    // The clock has to be installed before the page loads, or timers set during the start would
    // run in real time and runFor could not move them on.
    await page.clock.install();
    await page.goto('/');
    await expect(page.getByText(text)).toBeVisible();
    await page.clock.runFor(5000); // the launch screen would have gone on by now
    expect(await shownScreens(page)).toEqual([screen]);
    expect(await sandbox.requests('oauth/token')).toEqual([]);
  });

test('a version that is too old leads to the store, again for whoever comes back with it', async ({
  page,
  sandbox,
}) => {
  await settlePhone(page, sandbox.origin);
  await sandbox.changeVersion(oldVersion);
  await page.goto('/');
  const update = page.getByRole('button', { name: 'Update now' });
  const store = `${sandbox.origin}/store/android/orvella`;
  await expect(update).toBeVisible();
  // From here two returns to the app follow, but just one /ver/ request is allowed in total.
  await sandbox.forgetRequests();
  await leaveAndReturn(page); // the dialog is still there
  await update.click();
  await outsideLinks(page).toEqual([store]);
  await leaveAndReturn(page);
  await update.click();
  await outsideLinks(page).toEqual([store, store]);
  expect(await sandbox.requests('/ver/')).toHaveLength(1);
});

test('after maintenance the shop opens for whoever comes back, and with it the link that waits', async ({
  page,
  sandbox,
}) => {
  await settlePhone(page, sandbox.origin);
  await sandbox.changeVersion(maintenance);
  await page.goto('/');
  await expect(page.getByText('We are making a few improvements')).toBeVisible();
  await sandbox.changeVersion({ isMaintenance: everywhere(false) });
  // The link is opened while maintenance still holds the screen, so it has to be kept until the
  // return lets the shop open on the product.
  await page.evaluate("window.__openLink('/p/1001')");
  await leaveAndReturn(page);
  await screenInFront(page).toBe('HomeProductDetails');
});

test('a sibling’s move to a country that the brand has left ends on the page that says so', async ({
  page,
  sandbox,
}) => {
  await openShop(page, sandbox.origin);
  // Set once the shop is open, and for kw alone, so the stop can come only from the move below.
  await sandbox.answer({ path: '/ver/kw/', body: { isConceptDisabled: everywhere(true) } });
  await leaveAndReturn(page, {
    'group:group.sandbox.shops:country_opted': 'kw',
    'secure:app_state_changed': 'dastrel',
  });
  // The first entry is the screen from before the move. Dropping it leaves what the move itself
  // brought up.
  await expect.poll(async () => (await shownScreens(page)).slice(1)).toEqual(['DecommissionScreen']);
});

test('a newcomer who comes back after maintenance hears of no failure later', async ({
  page,
  sandbox,
  byId,
}) => {
  await page.clock.install();
  await page.goto('/');
  await byId('btnContinue').waitFor();
  // Maintenance begins between the first page and its button, so the newcomer is stopped in the
  // middle of the choice and not at the start.
  await sandbox.changeVersion(maintenance);
  await byId('btnContinue').click();
  await expect(page.getByText('We are making a few improvements')).toBeVisible();
  await sandbox.changeVersion({ isMaintenance: everywhere(false) });
  await leaveAndReturn(page);
  await screenInFront(page).toBe('DeptSelectionOnBoarding');
  // Emptied in place, which works because alertsOf gives the same array again below. An alert from
  // before the return is not what this test is about.
  alertsOf(page).length = 0;
  await page.clock.runFor(60_000); // as long as the choice of a country may take
  expect(alertsOf(page)).toEqual([]);
});

for (const [way, tryAgain] of [
  ['by its button', (page: Page) => page.getByText('Retry').click()],
  ['by a return to the app', (page: Page) => leaveAndReturn(page)],
] as const)
  test(`a missing version file stops the start, which is tried again ${way}`, async ({ page, sandbox }) => {
    await settlePhone(page, sandbox.origin);
    // No number of times is given, so the failure lasts until answerAsUsual, and the retry would
    // fail as well without that call.
    await sandbox.answer({ path: '/ver/', status: 503 });
    await page.goto('/');
    await expect(page.getByText('We cannot access our server at the moment')).toBeVisible();
    // The failure is announced in Arabic as well as in English.
    await expect(page.getByText('عذرًا، هناك خطأ ما')).toBeVisible();

    await sandbox.answerAsUsual();
    await tryAgain(page);
    await screenInFront(page).toBe('HomeScreen');
  });
