/*
 * Places orders and checks the confirmation page that follows: rating sheet, code, new account,
 * referral, store collection, wallet pass and gift card. One helper pays and hands back the step
 * together with the placed order, and another rewrites the answer to the order for cases that need
 * special contents. Such a rewrite, like any prepared failure of the page's first requests, has to
 * be set up before the order is placed. Results are read from the page, the sandbox's records and
 * the reported events.
 */
import type { Page } from '@playwright/test';
import { oneTimeCodes } from '../../sandbox/oneTimeCodes';
import type { SandboxControl } from '../../sandbox/SandboxControl';
import { expectAlert } from '../support/alerts';
import { paymentStep } from '../support/paymentStep';
import { appEvents, outsideLinks, pressBack } from '../support/phone';
import { plainLines } from '../support/plainLines';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';

const lines = plainLines(1);
/**
 * Derived from the helper, so the owner's options here follow those of open.
 */
type Step = ReturnType<typeof paymentStep>;

/** A customer's credit pays; a guest pays cash. */
async function order(page: Page, sandbox: SandboxControl, owner: Parameters<Step['open']>[0] = {}) {
  const step = paymentStep(page, sandbox);
  await step.open(owner, lines);
  if (!owner.isCustomer) await step.choose('toPaymentMode_COD_PAYMENT_MODE');
  return { ...step, placed: await step.pay() };
}

/** The order is placed as it is, and told with these changes. */
const tellOrderWith = (page: Page, change: (order: { entries: object[] }) => object) =>
  page.route(/placeorder/, async (route) => {
    // The request really reaches the sandbox, so the order exists there unchanged. The changes are
    // spread last and therefore replace fields of the same name in what the app is told.
    const json = await (await route.fetch()).json();
    await route.fulfill({ json: { ...json, order: { ...json.order, ...change(json.order) } } });
  });

/**
 * The quotes belong to the search: an event counts if "purchase" is a complete string in it, so
 * "gift card/purchase" is not matched.
 */
const purchases = async (page: Page) =>
  (await appEvents(page)).filter((event) => JSON.stringify(event).includes('"purchase"'));

test('a score is sent at once, its reasons after a failure too, and the purchase is reported once', async ({
  page,
  sandbox,
  byId,
}) => {
  await page.setViewportSize({ width: 390, height: 1200 }); // the whole sheet, without a drag
  const { text, placed } = await order(page, sandbox, { isCustomer: true });
  await byId('btnNpsRating_10').click();
  await expect(text('Layla Haddad, thank you for rating us.')).toBeVisible();
  await byId('btnNpsReason_PAYMENT').click();
  await expect(byId('btnNpsSubmit')).toBeEnabled();
  await byId('inpNpsComment').fill('Quick');

  // Another score starts the form afresh: the comment "Quick" goes, and the reason given for the
  // 10 must not be sent along.
  await byId('btnNpsRating_7').click();
  await expect(text('What could be better?')).toBeVisible();
  await byId('btnNpsReason_DELIVERY').click();
  await expect(byId('inpNpsComment')).toHaveValue('');
  // A delivery reason needs a narrower one beneath it before it can be submitted, whereas payment
  // was enough by itself.
  await expect(byId('btnNpsSubmit')).toBeDisabled();
  await byId('btnNpsReason_DELIVERY_COST').click();
  await byId('inpNpsComment').fill('Dear');
  // Prepared after both scores were chosen, so the single failure is meant for the submission with
  // reasons.
  await sandbox.answer({ path: 'captureRating', status: 500, times: 1 });
  const refused = page.waitForResponse(/captureRating/);
  await byId('btnNpsSubmit').click();
  await (await refused).finished();
  await byId('btnNpsSubmit').click();
  await byId('btnNpsKeepShopping').click();

  const scoreOnly = {
    npsType: 'CHECKOUT_FLOW',
    orderCode: placed.code,
    npsComment: '',
    category: '',
    subcategory: '',
  };
  // Three records in order: the 10 and the 7 were each sent on being chosen, and the 7 again with
  // its reasons. The refused attempt leaves no record.
  expect(await sandbox.call('GET', '/ratings')).toEqual([
    { ...scoreOnly, npsRating: 10 },
    { ...scoreOnly, npsRating: 7 },
    { ...scoreOnly, npsRating: 7, npsComment: 'Dear', category: 'DELIVERY', subcategory: 'DELIVERY_COST' },
  ]);

  // Leaving for the product and coming back must neither open the rating sheet again nor report a
  // second purchase.
  await byId('viwProductImage').click();
  await screenInFront(page).toMatch(/ProductDetails/);
  await pressBack(page);
  await expect(byId('btnNpsClose')).toBeHidden();
  await expect.poll(() => purchases(page)).toHaveLength(1);
  await byId('txtOrderNumber').click();
  await screenInFront(page).toBe('orderDetails');
  await expect(byId('btnCancelItems')).toBeVisible();
});

test('a guest makes an account of the order, after a refusal, and still confirms it by its code', async ({
  page,
  sandbox,
  byId,
}) => {
  const { text, placed, orders } = await order(page, sandbox);
  await byId('btnNpsClose').waitFor();
  await pressBack(page); // closes the sheet, not the page
  await byId('inpOne').fill('99999');
  await text(/^verify$/i).click();
  await expectAlert(page, /code is incorrect/);

  await expect(byId('inpMobilenumber')).toHaveValue('509712345');
  await byId('inpPassword').fill('Secret123');
  const errors = [{ type: 'DuplicateUidError', message: 'DuplicateUidError' }];
  // The pattern ends after /users or at a question mark, so requests to longer paths below it are
  // not refused.
  await sandbox.answer({ method: 'POST', path: '/users(\\?|$)', status: 400, body: { errors }, times: 1 });
  await text('Create account').click();
  await expectAlert(page, /already exists/);
  await text('Create account').click();
  // Creating the account leads on to the number's confirmation. Going back returns to the order,
  // which now offers what a customer gets instead of the form for a new account.
  await screenInFront(page).toBe('confirmMobileNumber');
  await pressBack(page);

  await expect(text('Create account')).toBeHidden();
  await expect(byId('btnLinkLoyalty')).toBeVisible();
  // Replaces the browser's share function with one that keeps the text on the window, where the
  // test can read it.
  await page.evaluate(() =>
    Object.assign(navigator, {
      share: async ({ text }: ShareData) => Object.assign(window, { shared: text }),
    }),
  );
  await byId('btnReferralShare').click();
  await expect.poll(() => page.evaluate('window.shared')).toMatch(/15% off .* ORVELLA.*referrer=\d+$/);

  await byId('inpOne').fill(oneTimeCodes.right);
  await text(/^verify$/i).click();
  await expect(text('Your order has been confirmed')).toBeVisible();
  // One order, not two: it still has its code from the guest's purchase, now belongs to the new
  // account's address and no longer waits for confirmation.
  expect(await orders()).toMatchObject([
    { code: placed.code, awaitsCode: false, cart: { owner: 'omar@example.com' } },
  ]);
  await expect.poll(() => purchases(page)).toHaveLength(1);
});

test('a collection shows the way to its store and offers its pass until the wallet has it', async ({
  page,
  sandbox,
  byId,
}) => {
  const store = {
    isClickCollect: true,
    displayName: 'Creek Mall',
    geoPoint: { latitude: 25, longitude: 55 },
  };
  // Wraps the goods in one outer entry that has no product of its own, and gives the store to the
  // inner ones. The page has to find the store there.
  await tellOrderWith(page, ({ entries }) => ({
    clickCollect: true,
    applePassUrl: `${sandbox.origin}/passes/1.pkpass`,
    // An offer's heading may leave it to the goods.
    entries: [{ entries: entries.map((entry) => ({ ...entry, deliveryPointOfService: store })) }],
  }));
  // The pattern covers two requests, the rating and the referral discount, and there are two
  // failures for them. The retry at the end of the test can then succeed.
  await sandbox.answer({ path: 'getrating|getReferralDiscount', status: 500, times: 2 });
  const { text } = await order(page, sandbox, { isCustomer: true, platform: 'ios' });
  await expect(text('Creek Mall')).toBeVisible();
  await expect(page.getByText(/Standard Delivery|these areas|self-assembly|Aadhar/)).toHaveCount(0);
  await text(/^get directions$/i).click();
  // Latitude comes first, so the store at 25 and 55 becomes 25,55.
  await outsideLinks(page).toEqual([expect.stringContaining('daddr=25,55')]);

  await page.route(/pkpass/, (route) => route.fulfill({ status: 404 }), { times: 1 });
  await byId('btnAddToWallet').click();
  await expectAlert(page, 'The Pass is invalid');
  // After Cancel the button has to stay, since the second round presses it again. After Add it
  // goes away.
  for (const answer of ['Cancel', 'Add']) {
    await byId('btnAddToWallet').click();
    await text(answer).click();
  }
  await expect(byId('btnAddToWallet')).toBeHidden();

  await page.getByRole('button', { name: /retry|try again/i }).click();
  await expect(byId('btnReferralShare')).toBeVisible();
});

test('an e-gift card is confirmed without delivery, rating or purchase report, and with help', async ({
  page,
  sandbox,
  byId,
}) => {
  // Only the answer is changed: the sandbox takes an ordinary order, and the app treats it as a
  // gift card because of cartType.
  await tellOrderWith(page, () => ({ cartType: 'GIFTCARD' }));
  const { text } = await order(page, sandbox, { isCustomer: true });
  await byId('btnCustomerSupport').click();
  await text('OK').click();
  await outsideLinks(page).toEqual([expect.stringMatching(/^tel:[\d-]+$/)]);

  await expect(byId('btnReturnPolicy')).toBeHidden();
  await expect(text('Standard Delivery')).toBeHidden();
  // A gift card has an event of its own, which the check for ordinary purchases does not count.
  expect(JSON.stringify(await appEvents(page))).toContain('gift card/purchase');
  expect(await purchases(page)).toEqual([]);
  expect(await sandbox.requests('getrating')).toEqual([]);
});
