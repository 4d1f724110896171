import { expect, type Page } from '@playwright/test';
import type { Line } from '../../sandbox/cart/Cart';
import { plainGoods } from '../../sandbox/cart/plainGoods';
import type { PlacedOrder } from '../../sandbox/orders/PlacedOrder';
import type { SandboxControl } from '../../sandbox/SandboxControl';
import { shippingStep } from '../shipping/shippingStep';
import { screenInFront } from './screenInFront';
import { startOnShipping } from './startOnShipping';

type Owner = NonNullable<Parameters<typeof startOnShipping>[3]>;
export type HeldOrder = Omit<PlacedOrder, 'bill'> & { readonly charged: number };

/** Enough for instalments, and more than the customer's credit pays. */
const manyGoods = (country = 'ae'): Line[] =>
  plainGoods(`orvella${country}`, 4).map((code) => ({ code, quantity: 5 }));

/** What the journeys do and read on the payment step. */
export function paymentStep(page: Page, sandbox: SandboxControl) {
  const shipping = shippingStep(page, sandbox);
  const byId = (id: string) => page.getByTestId(id).filter({ visible: true }).last();
  const orders = () => sandbox.call<HeldOrder[]>('GET', '/orders');
  // Not the basket's bar towards free shipping, nor pictures, which the browser loads only when they come into sight.
  const spinners = page
    .locator('[role=progressbar]:has(svg):not([aria-label^=aiLoader], [data-testid^=aiLoader])')
    .filter({ visible: true });
  const atRest = () => expect(spinners).toHaveCount(0);
  const bankPage = page.frameLocator('iframe[title=payment]');
  /** From whichever list has this value. On Android's face only. */
  const pick = (value: string) =>
    page
      .locator('select', { has: page.locator(`option[value="${value}"]`) })
      .filter({ visible: true })
      .selectOption(value);
  return {
    bankPage,
    pick,
    text: shipping.text,
    amount: shipping.amount,
    expectAmount: shipping.expectAmount,
    orders,
    spinners,
    atRest,
    placeOrder: byId('btnPlaceOrder'),

    /** From the app's start through basket and home delivery. A guest types an address in English. */
    async open(owner: Owner = {}, lines = manyGoods(owner.country)): Promise<void> {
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
  };
}
