import type { Locator, Page } from '@playwright/test';
import { plainGoods } from '../../sandbox/cart/plainGoods';
import { shopper } from '../../sandbox/customers';
import type { SandboxControl } from '../../sandbox/SandboxControl';
import { alertsOf } from '../support/alerts';
import { listingOn } from '../support/listing';
import { openScreen } from '../support/openScreen';
import { openTab } from '../support/openTab';
import { paymentStep } from '../support/paymentStep';
import { settlePhone } from '../support/phone';
import { nameOf } from '../support/productPage';
import { screenInFront } from '../support/screenInFront';
import { searchOn, startSearch } from '../support/search';
import { expect, test } from '../support/shop';
import { signIn } from '../support/signIn';
import { startOnBasket } from '../support/startOnBasket';
import { startOnShipping } from '../support/startOnShipping';

interface Shop {
  readonly page: Page;
  readonly sandbox: SandboxControl;
  readonly byId: (id: string) => Locator;
  readonly text: (words: string | RegExp) => Locator;
  readonly step: ReturnType<typeof paymentStep>;
}
type Deed = (shop: Shop) => Promise<unknown>;

interface Screen {
  readonly name: string;
  /** The screen's own call, and answers to it in the wrong shape. */
  readonly call: RegExp;
  readonly garbled: readonly object[];
  /** The way there, while all is well. */
  readonly reach: Deed;
  /** What makes the call for the first time, and what makes it again: the Retry button, unless named. */
  readonly ask: Deed;
  readonly retry?: Deed;
  readonly told?: RegExp;
  /** Holds once the call is answered: nothing of the shopper's was lost on the way. */
  readonly works: Deed;
}

const [product] = plainGoods('orvellaae', 1);
const lines = [{ code: product, quantity: 2 }];
const foreign = { maintenance: true };
const customer = { isCustomer: true };

const onHome =
  (owner = {}): Deed =>
  async ({ page, sandbox, text }) => {
    await settlePhone(page, sandbox.origin, owner);
    await page.goto('/');
    await text('Trending now').waitFor();
  };
const onPaymentByCash: Deed = async ({ step }) => {
  await step.open(customer);
  await step.choose('toPaymentMode_COD_PAYMENT_MODE');
};
const shows =
  (words: string | RegExp): Deed =>
  ({ text }) =>
    expect(text(words)).toBeVisible();
const taps = (id: string): Pick<Screen, 'ask' | 'retry'> => {
  const tap: Deed = ({ byId }) => byId(id).click();
  return { ask: tap, retry: tap };
};

const screens: readonly Screen[] = [
  {
    name: 'Home',
    call: /getCmsPage.*departmentpage/,
    garbled: [{ slots: 7 }, foreign],
    reach: ({ page, sandbox }) => settlePhone(page, sandbox.origin),
    ask: ({ page }) => page.goto('/'),
    works: shows('Trending now'),
  },
  {
    name: 'the Shop tab',
    call: /getCmsPage.*CategoryDeptListing/,
    garbled: [{ slots: 7 }, foreign],
    reach: onHome(),
    ask: ({ page }) => openTab(page, 'shop'),
    works: shows('Shop by category'),
  },
  {
    name: 'search suggestions',
    call: /indexes\/[^/]+\/query\?/,
    garbled: [{ hits: 7 }],
    async reach({ page, sandbox }) {
      await settlePhone(page, sandbox.origin);
      await startSearch(page, sandbox, 'B');
    },
    ask: ({ page }) => searchOn(page).field.fill('backpack'),
    works: shows(/^See all \d+ products$/),
  },
  {
    name: 'a listing',
    call: /indexes\/\*\/queries/,
    garbled: [{ results: [{ hits: 7 }] }, foreign],
    reach: onHome(),
    ask: ({ page }) =>
      openScreen(page, 'HomeProductSearch', { searchCriteria: { query: 'backpack', facets: [] } }),
    works: ({ page }) => expect(listingOn(page).pictures.first()).toBeVisible(),
  },
  {
    name: 'a product page',
    call: new RegExp(`v2/.*/products/${product}\\?`),
    garbled: [{ code: product, price: 'low' }, foreign],
    reach: onHome(),
    ask: ({ page }) => openScreen(page, 'HomeProductDetails', { code: product }),
    works: ({ byId }) => expect(byId('btnAddToBasketButton')).toBeVisible(),
  },
  {
    name: 'the basket',
    call: /carts\/[\w-]+\?.*fields=FULL/,
    garbled: [{ code: '1', entries: 7 }, foreign],
    async reach({ page, sandbox, step }) {
      await startOnBasket(page, sandbox, lines);
      await step.atRest();
      await openTab(page, 'home');
      await screenInFront(page).toBe('HomeScreen');
    },
    ask: ({ page }) => openTab(page, 'basket'),
    works: ({ byId }) => expect(byId('txtProductName')).toHaveText(nameOf(product)),
  },
  {
    name: 'sign-in',
    call: /oauth\/token/,
    garbled: [{ access_token: 7 }],
    async reach({ page, sandbox, byId }) {
      await startOnBasket(page, sandbox, lines);
      await byId('btnProceedToCheckoutButton').click();
    },
    ask: ({ byId }) => signIn(byId),
    async retry({ byId, text }) {
      await text(/^Close$/).click();
      await text(/^Close$/).waitFor({ state: 'hidden' });
      await byId('btnIsSubmitButton').click();
    },
    async works({ page, sandbox }) {
      await screenInFront(page).toMatch(/Shipping$/);
      expect(await sandbox.call('GET', '/carts')).toMatchObject([{ owner: shopper.email, lines }]);
    },
  },
  {
    name: 'shipping',
    call: /shippingDetails/,
    garbled: [{ cart: 7 }, foreign],
    reach: ({ page, sandbox }) => startOnBasket(page, sandbox, lines, customer),
    ...taps('btnProceedToCheckoutButton'),
    works: shows('Home Delivery'),
  },
  {
    name: 'payment',
    call: /billingDetails/,
    garbled: [{ cart: 7 }, foreign],
    async reach({ page, sandbox, text, step }) {
      await startOnShipping(page, sandbox, lines, customer);
      await text('Home Delivery').click();
      await text(/Next business day/).waitFor();
      await step.atRest();
    },
    ...taps('btnIsSubmitButton'),
    works: ({ step }) => expect(step.placeOrder).toBeVisible(),
  },
  {
    name: 'placing the order',
    call: /placeorder/,
    garbled: [{ order: 7 }, foreign],
    reach: onPaymentByCash,
    ...taps('btnPlaceOrder'),
    told: /It may have gone through/,
    async works({ byId, step }) {
      await byId('txtOrderNumber').waitFor();
      expect(await step.orders()).toMatchObject([{ code: await byId('txtOrderNumber').textContent() }]);
    },
  },
  {
    name: 'the confirmation',
    call: /getReferralDiscount/,
    garbled: [{ discount: [] }],
    async reach(shop) {
      await shop.sandbox.answer({ path: 'nps/getrating', status: 500 }); // its sheet would cover the retry
      await onPaymentByCash(shop);
    },
    ask: ({ step }) => step.placeOrder.click(),
    async works({ byId, text }) {
      await expect(text(/^Retry$/i)).toBeHidden();
      await expect(byId('txtOrderNumber')).toBeVisible();
    },
  },
  {
    name: 'the order history',
    call: /refineOrders/,
    garbled: [{ orderHistoryDataList: 7 }, foreign],
    reach: onHome(customer),
    ask: ({ page }) => openScreen(page, 'orderHistory'),
    works: shows(/Delivered/),
  },
];

/** Longer than any call waits, and than any toast stays. */
const patience = '01:05';

/** Without an answer, the call is left waiting. */
const faultsOf = ({ garbled }: Screen) => [
  { name: 'answers 500', answer: { status: 500, json: { errors: [{ type: 'NullPointerError' }] } } },
  { name: 'never answers', answer: undefined },
  ...garbled.map((json) => ({ name: `answers ${JSON.stringify(json)}`, answer: { json } })),
];

for (const screen of screens)
  test(`${screen.name}: each fault of its call is told in plain words, and the retry works`, async ({
    page,
    sandbox,
    byId,
  }) => {
    const step = paymentStep(page, sandbox);
    const text = (words: string | RegExp) => page.getByText(words).filter({ visible: true }).last();
    const shop = { page, sandbox, byId, text, step };
    const { call, told = /Something went wrong/, retry = () => text(/^Retry$/i).click() } = screen;
    const alerts = alertsOf(page);
    await page.clock.install();
    await screen.reach(shop);

    let ask = screen.ask;
    for (const { name, answer } of faultsOf(screen))
      await test.step(name, async () => {
        await page.route(call, (route) => answer && route.fulfill(answer));
        alerts.length = 0;
        await Promise.all([page.waitForRequest(call), ask(shop)]);
        if (!answer) {
          await expect(step.spinners.first()).toBeVisible();
          await page.clock.fastForward(patience);
        }
        await expect.poll(() => alerts).toContainEqual(expect.stringMatching(told));
        await step.atRest();
        await page.clock.fastForward(patience);
        // A toast that is still fading would be used again for the next fault, and pass unnoticed.
        await expect(page.locator('[role=alert][aria-live=assertive]')).toHaveCount(0);
        await page.unroute(call);
        ask = retry;
      });

    await retry(shop);
    await screen.works(shop);
    await step.atRest();
  });
