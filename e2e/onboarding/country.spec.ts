import { answerDialog, expectAlert } from '../support/alerts';
import { openScreen } from '../support/openScreen';
import { openShop, type Visit } from '../support/openShop';
import { settlePhone, shownScreens, stored } from '../support/phone';
import { expect, test } from '../support/shop';

test.use({ settings: { CONCEPT: 'nimbra', REGION: 'gcc' } });

test('a customer takes the sign-in along to Kuwait, at the second try, and loses it to Saudi Arabia', async ({
  page,
  sandbox,
  byId,
}) => {
  await settlePhone(page, sandbox.origin, { isCustomer: true });
  await page.goto('/');
  const screens = () => shownScreens(page);
  await expect.poll(screens).toContain('HomeScreen');

  const move = async (code: string, hasToTryAgain = false) => {
    const before = (await screens()).length;
    await openScreen(page, 'selectCountry');
    await byId(`toCountry-${code}`).click();
    await byId('btnCancelButton').click();
    await byId(`toCountry-${code}`).click();
    await byId('btnConfirmButton').click();
    if (hasToTryAgain) await answerDialog(page, 'Retry');
    await expect.poll(async () => (await screens()).slice(before)).toEqual(['selectCountry', 'HomeScreen']);
  };

  await sandbox.forgetRequests();
  await sandbox.answer({ path: '/ver/kw/', status: 503, times: 1 });
  await move('kw', true);
  await expect.poll(() => stored(page, 'secure:user_id')).toBe('shopper@example.com');
  expect(JSON.parse((await stored(page, '@locale')) ?? '')).toEqual({ country: 'kw', language: 'en' });
  const calls = await sandbox.requests();
  // The home page that is left may still be asking for its rails.
  expect(calls.find(({ path }) => /kw\b/.test(path))?.path).toBe('/mobile/rn/ver/kw/nimbra.json');
  expect(calls.filter(({ path }) => path.includes('oauth/token'))).toEqual([]);

  await move('sa');
  await expectAlert(page, 'You’ve been signed out');
  await expect.poll(() => stored(page, 'secure:user_id')).toBe('Guest');
  expect(await sandbox.requests('/sa/oauth/token$')).toHaveLength(1);
});

for (const [who, visit, isTold] of [
  ['a guest on Android is', {}, true],
  ['a guest on an iPhone is', { platform: 'ios' }, true],
  ['a customer is not', { isCustomer: true }, false],
] satisfies [string, Visit, boolean][])
  test(`${who} told that a change of country empties the basket, once there is something in it`, async ({
    page,
    sandbox,
    byId,
  }) => {
    const expectWarning = async (isThere: boolean) => {
      await openScreen(page, 'selectCountry');
      await byId('toCountry-kw').click();
      const question = page.getByRole('alertdialog').getByText(/Kuwait\?/);
      await expect(question).toHaveText(isThere ? /\? Your basket will be emptied\.$/ : /\?$/);
      await answerDialog(page, 'Cancel');
    };
    await Promise.all([page.waitForResponse(/\/carts\//), openShop(page, sandbox.origin, visit)]);
    await expectWarning(false);
    await sandbox.call('POST', '/carts/fill', { site: 'nimbraae' });
    await openScreen(page, 'BasketScreen');
    await byId('txtProductName').waitFor();
    await expectWarning(isTold);
  });
