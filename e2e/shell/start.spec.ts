import type { SandboxControl } from '../../sandbox/SandboxControl';
import { leaveAndReturn, settlePhone, stored } from '../support/phone';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { shownText } from '../support/shown';

const paths = async (sandbox: SandboxControl) => (await sandbox.requests()).map(({ path }) => path);

test('the first start asks for the country before it signs anybody in, the second asks for nothing', async ({
  page,
  sandbox,
  byId,
}) => {
  await page.goto('/');
  await byId('twfButton_en_1').click();
  expect(await paths(sandbox)).toEqual([
    '/mobile/rn/ver/ae/orvella.json',
    '/mobile/rn/config/ae/orvella.json',
  ]);

  await sandbox.forgetRequests();
  await byId('btnContinue').click();
  await screenInFront(page).toBe('DeptSelectionOnBoarding');
  const [version, configuration, token] = await paths(sandbox);
  expect([version, configuration]).toEqual([
    '/mobile/rn/ver/sa/orvella.json',
    '/mobile/rn/config/sa/orvella.json',
  ]);
  expect(token).toMatch(/\/sa\/oauth\/token$/);

  await sandbox.forgetRequests();
  await page.reload();
  await screenInFront(page).toBe('DeptSelectionOnBoarding');
  expect(await sandbox.requests('oauth/token')).toEqual([]);
});

test.describe('on an Arabic iPhone', () => {
  test.use({ locale: 'ar-AE' });

  test('the first start turns the layout once, and the other language turns it back', async ({
    page,
    byId,
  }) => {
    let loads = 0;
    page.on('load', () => {
      loads += 1;
    });
    await page.goto('/?platform=ios');
    await expect(byId('btnContinue')).toHaveText('متابعة');
    expect(loads).toBe(2);

    await byId('twfButton_ar_0').click();
    await byId('btnContinue').click();
    await expect.poll(() => loads).toBe(3);
    await screenInFront(page).toBe('NotifyMe');
    await expect(page.locator('html')).toHaveAttribute('dir', 'ltr');
  });
});

test('a start without a connection, or without a sign-in, can be tried again', async ({
  page,
  context,
  sandbox,
  byId,
}) => {
  await settlePhone(page, sandbox.origin);
  await page.route(/\/index-\w+\.js$/, async (route) => {
    const response = await route.fetch();
    await context.setOffline(true);
    await route.fulfill({ response });
  });
  await page.goto('/');
  await expect(page.getByRole('alert')).toContainText('We’re having trouble connecting');
  expect(await sandbox.requests('/ver/')).toEqual([]);

  await context.setOffline(false);
  await page.evaluate(() => {
    localStorage.removeItem('@token');
  });
  await sandbox.answer({ path: 'oauth/token', status: 500 });
  await byId('btnRetry').click();
  await expect(page.getByRole('alert')).toContainText('Something went wrong');

  await sandbox.answerAsUsual();
  await byId('btnRetry').click();
  await screenInFront(page).toBe('HomeScreen');
});

for (const when of ['in the shop', 'while the launch screen waits'])
  test(`a change that a sibling app makes ${when} is taken over`, async ({ page, sandbox, byId }) => {
    await settlePhone(page, sandbox.origin);
    if (when === 'in the shop') {
      await page.goto('/');
      await screenInFront(page).toBe('HomeScreen');
    } else {
      await page.addInitScript(() => localStorage.removeItem('secure:ACCESSTOKEN'));
      await sandbox.answer({ path: 'oauth/token', status: 500 });
      await page.goto('/');
      await expect(byId('btnRetry')).toBeVisible();
    }
    await sandbox.forgetRequests();

    await leaveAndReturn(page, {
      'group:group.sandbox.shops:country_opted': 'kw',
      'secure:app_state_changed': 'dastrel',
    });
    await expect
      .poll(() => paths(sandbox))
      .toEqual(
        expect.arrayContaining(['/mobile/rn/ver/kw/orvella.json', '/mobile/rn/config/kw/orvella.json']),
      );
    await expect.poll(() => stored(page, 'secure:app_state_changed')).toBe('dastrel$orvella');
    if (when === 'in the shop') await expect(shownText(page, /on orders of KWD/)).toBeVisible();
  });
