import type { Cart } from '../../sandbox/cart/Cart';
import type { GiftCard } from '../../sandbox/cart/offers';
import { testCards } from '../../sandbox/payment/testCards';
import { answerDialog, expectAlert } from '../support/alerts';
import { listingOn, openListing } from '../support/listing';
import { openScreen } from '../support/openScreen';
import { openShop } from '../support/openShop';
import { openTab } from '../support/openTab';
import { paymentStep } from '../support/paymentStep';
import { pressBack } from '../support/phone';
import { plainLines } from '../support/plainLines';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';
import { shownText } from '../support/shown';
import { signIn } from '../support/signIn';
import { startOnBasket } from '../support/startOnBasket';
import { tracked } from '../support/tracked';
import { giftCardSteps } from './giftCardSteps';

test('a guest buys two cards from the home page, and the shopping basket stays as it was', async ({
  page,
  sandbox,
  byId,
}) => {
  test.slow();
  const lines = plainLines(1, 2);
  const steps = giftCardSteps(page);
  const payment = paymentStep(page, sandbox);
  await startOnBasket(page, sandbox, lines);
  await openTab(page, 'home');
  await page.locator('img[src*="/gift-card/"]').first().click();
  await byId('btnBuyEgiftCardNow').click();
  await steps.add(100, 'Maya Haddad', 'maya@example.com');
  await byId('btnCheckoutAsGuest').click();
  await byId('btnAddAnotherGiftCard').click();
  await steps.add(50, 'Sami Haddad', 'sami@example.com');
  await expect(steps.recipients).toHaveText(['Maya Haddad', 'Sami Haddad']);

  await byId('btnEditGiftCard').click();
  await expect(byId('inpEmailaddress')).toHaveValue('sami@example.com');
  await byId('inpFullname').fill('Sami Nasser');
  await byId('btnIsSubmitButton').click();
  await expect(steps.recipients).toHaveText(['Maya Haddad', 'Sami Nasser']);

  await byId('btnProceedToPayment').click();
  await byId('txtFullName').fill('Omar Nasser');
  await byId('inpMobilenumber').fill('501234567');
  await byId('txtEmail').fill('omar@example.com');
  await byId('btnIsSubmitButton').click();
  await payment.typeCard(testCards.challenged);
  await payment.addBillingAddress();
  await payment.placeOrder.click();
  await payment.answerBank('approve');
  await shownText(page, 'Your gift card is on its way!').waitFor();

  expect(await payment.orders()).toMatchObject([{ charged: 150, email: 'omar@example.com' }]);
  expect((await sandbox.call<GiftCard[]>('GET', '/gift-cards')).slice(-2)).toMatchObject([
    { balance: 100 },
    { balance: 50 },
  ]);
  await expect
    .poll(() => tracked(page, 'gift card/list'))
    .toEqual(['view: NA', 'Click: add another gift card', 'Click: edit', 'Click: Proceed to checkout']);
  await expect
    .poll(() => tracked(page, 'gift card', 'gift card/contact detail'))
    .toEqual(['view: NA', 'Click: buy e-gift card now', 'view: NA', 'Click: proceed to payment 1']);
  expect((await tracked(page, 'gift card/select')).slice(-4)).toEqual([
    'view: NA',
    'Click: Continue',
    'view: NA',
    'Click: update',
  ]);
  await pressBack(page);
  await screenInFront(page).toBe('HomeScreen');
  await openTab(page, 'basket');
  await expect(byId('txtProductName')).toBeVisible();
  expect(await sandbox.call<Cart[]>('GET', '/carts')).toMatchObject([{ lines }]);
});

test('found by a search, the first card waits for the sign-in; the fifth fills the basket', async ({
  page,
  sandbox,
  byId,
}) => {
  test.slow();
  const steps = giftCardSteps(page);
  await openShop(page, sandbox.origin);
  await openListing(page, { query: 'gift card' });
  await listingOn(page).grid.getByText('E-gift card', { exact: true }).click();
  await byId('btnBuyEgiftCardNow').click();
  await steps.add(100, 'Maya Haddad', 'maya@example.com');
  await signIn(byId);
  for (let held = 1; held < 5; held++) {
    await expect(steps.recipients).toHaveCount(held);
    await byId('btnAddAnotherGiftCard').click();
    await steps.add(50, 'Sami Haddad', 'sami@example.com');
  }
  await shownText(page, 'All done!').waitFor();
  await expect(byId('btnAddAnotherGiftCard')).toBeDisabled();

  await pressBack(page);
  await answerDialog(page, 'OK');
  await screenInFront(page).toBe('giftCardDetails');
});

test('on a bad line the list hides no card and deletes no other; the last one leads back to the form', async ({
  page,
  sandbox,
  byId,
}) => {
  test.slow();
  const steps = giftCardSteps(page);
  const deleteFirst = () => page.getByTestId('btnDeleteGiftCard').first().click();
  await openShop(page, sandbox.origin, { isCustomer: true });
  await openScreen(page, 'giftCardDetails', { code: 'egift' });
  await byId('btnBuyEgiftCardNow').click();
  await sandbox.answer({ path: 'giftCardCartDetails', status: 400, times: 1 });
  await steps.add(100, 'Maya Haddad', 'maya@example.com');
  await shownText(page, 'Retry').click();
  await expect(steps.recipients).toHaveCount(1);

  // The card is taken, but the answer says otherwise.
  await page.route(/\/addGiftCard/, async (route) => {
    await route.fetch();
    await route.fulfill({ status: 400, json: { errors: [{ message: 'No answer' }] } });
  });
  await byId('btnAddAnotherGiftCard').click();
  await steps.add(50, 'Sami Haddad', 'sami@example.com');
  await expectAlert(page, 'No answer');
  await pressBack(page);
  await expect(steps.recipients).toHaveCount(2);

  await sandbox.answer({ path: 'giftCardCartDetails', status: 400, times: 1 });
  await deleteFirst();
  await byId('btnDeleteIt').click();
  await expectAlert(page, /Something went wrong/);
  await deleteFirst();
  await expect(steps.recipients).toHaveText(['Sami Haddad']);

  await deleteFirst();
  await byId('btnDeleteIt').click();
  await screenInFront(page).toBe('addGiftCardScreen');
  expect((await tracked(page, 'gift card/list')).slice(-2)).toEqual(['Click: delete', 'Click: delete']);
});
