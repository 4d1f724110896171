import { expect, type Page } from '@playwright/test';
import type { PlacedOrder } from '../../sandbox/orders/PlacedOrder';
import type { SandboxControl } from '../../sandbox/SandboxControl';
import { fillAddressLines } from './fillAddressLines';
import type { Visit } from './openShop';
import { plainLines } from './plainLines';
import { screenInFront } from './screenInFront';
import { shippingStep } from './shippingStep';
import { shownById } from './shown';
import { startOnShipping } from './startOnShipping';

export type HeldOrder = Omit<PlacedOrder, 'bill'> & { readonly charged: number };

/** What the journeys do and read on the payment step. */
export function paymentStep(page: Page, sandbox: SandboxControl) {
  const shipping = shippingStep(page, sandbox);
  const byId = (id: string) => shownById(page, id);
  const orders = () => sandbox.call<HeldOrder[]>('GET', '/orders');
  // Not the basket's bar towards free shipping, nor pictures, which the browser loads only when they come into sight.
  const spinners = page
    .locator('[role=progressbar]:has(svg):not([aria-label^=aiLoader], [data-testid^=aiLoader])')
    .filter({ visible: true });
  // Where a press orders at once, the button takes none in its first moment.
  const waiting = spinners.or(byId('btnPlaceOrder').and(page.locator('[aria-disabled=true]')));
  const atRest = () => expect(waiting).toHaveCount(0);
  const bankPage = page.frameLocator('iframe[title=payment]');
  /** From whichever list has this value. On Android's face only. */
  const pick = (value: string) =>
    page
      .locator('select', { has: page.locator(`option[value="${value}"]`) })
      .filter({ visible: true })
      .selectOption(value);
  const step = {
    bankPage,
    pick,
    text: shipping.text,
    amount: shipping.amount,
    expectAmount: shipping.expectAmount,
    orders,
    spinners,
    atRest,
    placeOrder: byId('btnPlaceOrder'),

    /**
     * From the app's start through basket and home delivery; a guest types an address in English. The usual lines are
     * enough for instalments, and more than the customer's credit pays.
     */
    async open(owner: Visit = {}, lines = plainLines(4, 5, owner.country)): Promise<void> {
      await startOnShipping(page, sandbox, lines, owner);
      await shipping.text(/^(Home Delivery|.*توصيل.*منزل.*)$/).click();
      if (!owner.isCustomer) await shipping.fillAddress('Dubai', 'Deira');
      await shipping.proceed.click();
      await byId('btnPlaceOrder').waitFor();
      await atRest();
    },

    /** A tile, the credit or a donation, by its identifier. */
    async choose(id: string, isChosen = true): Promise<void> {
      await byId(id).click();
      await expect(byId(id)).toBeChecked({ checked: isChosen });
      await atRest();
    },

    async typeCard(number: string): Promise<void> {
      const year = String(new Date().getFullYear() + 2);
      await byId('inpCardnumber').fill(number);
      await pick('04');
      await pick(year);
      await byId('inpCvv').fill('737');
      await byId('inpCardholdername').fill('Omar Nasser');
    },

    answerBank: (answer: 'approve' | 'decline') => bankPage.locator(`button[value=${answer}]`).click(),

    /** Ends on the confirmation of the one order that the backend holds, charged with what was on the screen. */
    async expectOrder(press: () => Promise<unknown>): Promise<HeldOrder> {
      const shown = await shipping.amount();
      await press();
      await screenInFront(page).toMatch(/OrderConfirmationScreen$/);
      const held = await orders();
      expect(held.map(({ charged }) => charged)).toEqual([shown]);
      return held[0];
    },

    pay: (): Promise<HeldOrder> => step.expectOrder(() => step.placeOrder.click()),

    /** The same by way of a bank's page that says yes. */
    payAtBank: (): Promise<HeldOrder> =>
      step.expectOrder(async () => {
        await step.placeOrder.click();
        await step.answerBank('approve');
      }),

    /** Sends the form for a new card, which is in front, and types the code of the card that it adds. */
    async addCard(number: string): Promise<void> {
      await step.typeCard(number);
      await byId('btnIsSubmitButton').click();
      await expect(
        page.getByRole('radio', { checked: true }).filter({ hasText: `Ending in ${number.slice(-4)}` }),
      ).toBeVisible();
      await atRest();
      await byId('inpSavedCardCvv').fill('737');
    },

    async typeBillingAddress(): Promise<void> {
      await fillAddressLines(page);
      await page.getByRole('button', { name: /Select a country$/ }).click();
      for (const words of ['United Arab Emirates', 'Dubai']) await step.text(words).click();
    },

    async addBillingAddress(): Promise<void> {
      await step.typeBillingAddress();
      await byId('btnIsSubmitButton').click();
    },

    async enterGiftCard(number: string, pin = '1234'): Promise<void> {
      await page.getByPlaceholder(/digit card number/).fill(number);
      await byId('inpPin').fill(pin);
      await byId('btnApplyGiftCard').click();
    },
  };
  return step;
}
