import { openScreen } from '../support/openScreen';
import { openTab } from '../support/openTab';
import { settlePhone } from '../support/phone';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';

test('the launch screen needs no late code, and a start that cannot fetch it can be tried again', async ({
  page,
  sandbox,
  byId,
}) => {
  await settlePhone(page, sandbox.origin);
  await page.route(/\/(__common|rootSaga)-/, (route) => route.abort());
  await page.goto(`/?link=${encodeURIComponent(`${sandbox.origin}/ae/en/notificationCentre`)}`);
  await expect(page.getByRole('alert')).toContainText('Something went wrong');
  await expect(byId('iLogo')).toBeVisible();

  await page.unrouteAll();
  await byId('btnRetry').click();
  await screenInFront(page).toBe('HomeNotificationCenterScreen'); // the link is not forgotten
});

test('a screen whose area does not come can be left while it waits, and tried again when it has failed', async ({
  page,
  sandbox,
  byId,
}) => {
  await settlePhone(page, sandbox.origin);
  let breakLine = () => {};
  const broken = new Promise<void>((resolve) => {
    breakLine = resolve;
  });
  await page.route(/\/(stores|basket)Screens-/, (route) => broken.then(() => route.abort()));
  await page.goto('/', { waitUntil: 'commit' });
  await screenInFront(page).toBe('HomeScreen');

  await openScreen(page, 'StoreLocation');
  await expect(page.getByText('Please wait').filter({ visible: true })).toBeVisible();
  await byId('toBackArrow').click();
  await screenInFront(page).toBe('HomeScreen');

  await openTab(page, 'basket');
  breakLine();
  await expect(page.getByRole('alert')).toContainText('Something went wrong');
  await page.unrouteAll({ behavior: 'wait' });
  await page.getByText('Retry').click();
  await expect(page.getByText('An empty shopping basket')).toBeVisible();
});

test('the areas come while the app is idle, and then open without a wait, also without a line', async ({
  page,
  context,
  sandbox,
}) => {
  await settlePhone(page, sandbox.origin);
  const last = page.waitForEvent('requestfinished', (request) => /\/storesScreens-/.test(request.url()));
  await page.goto('/');
  await last;
  await screenInFront(page).toBe('HomeScreen');
  await context.setOffline(true);
  const spinners = await page.evaluateHandle(() => {
    const seen: Node[] = [];
    new MutationObserver((changes) => {
      const added = changes.flatMap(({ addedNodes }) => [...addedNodes]);
      seen.push(...added.filter((node) => node.textContent?.includes('Please Wait')));
    }).observe(document.body, { childList: true, subtree: true });
    return seen;
  });
  await openScreen(page, 'signIn');
  await expect(page.getByTestId('inpPassword')).toBeVisible();
  expect(await spinners.evaluate((seen) => seen.length)).toBe(0);
});
