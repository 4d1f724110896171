import { expect, type Page } from '@playwright/test';
import type { Cart } from '../../sandbox/cart/Cart';
import type { SandboxControl } from '../../sandbox/SandboxControl';
import { fillAddressLines } from './fillAddressLines';
import { screenInFront } from './screenInFront';
import { shownById, shownText } from './shown';

/** What the journeys do and read on the shipping step. */
export function shippingStep(page: Page, sandbox: SandboxControl) {
  const text = (words: string | RegExp) => shownText(page, words);
  const radio = (hasText: string | RegExp) => page.getByRole('radio').filter({ visible: true, hasText });
  const proceed = shownById(page, 'btnIsSubmitButton');
  const total = shownById(page, 'txtTotal');
  const amount = async () => Number((await total.innerText()).replace(/[^\d.]/g, ''));
  return {
    text,
    radio,
    proceed,
    amount,
    expectAmount: (expected: number) => expect.poll(amount).toBe(expected),
    /** The day tiles read "Sat26Dec"; today is the first. */
    day: (place: number) => radio(/^\D{2,9}\d\d\D/).nth(place),

    async fillAddress(region: string, area: string): Promise<void> {
      await fillAddressLines(page);
      if (await page.getByTestId('inpEmail').isVisible())
        await page.getByTestId('inpEmail').fill('omar@example.com');
      await page.getByTestId('inpCellphone').fill('509712345');

      await page.getByRole('button', { name: 'Emirate' }).click();
      await text(region).click();
      await text(area).click();
    },

    /** A guest's, in Pune. */
    async fillIndianAddress(): Promise<void> {
      const typed = {
        Fullname: 'Asha Rao',
        Email: 'asha@example.com',
        Cellphone: '9123456789',
        Postalcode: '411001',
        Addressline1: 'Lotus Court',
      };
      for (const [field, value] of Object.entries(typed)) await shownById(page, `inp${field}`).fill(value);
    },

    /** Goes on, and gives what the backend has settled. Its total must be the one that was on the screen. */
    async pay(press = () => proceed.click()) {
      const shown = await amount();
      const billing = page.waitForResponse(/billingDetails|addClickCollect/);
      await press();
      const { cart } = await (await billing).json();
      await screenInFront(page).toMatch(/PaymentScreen$/);
      // A customer's credit is taken off on the way.
      expect(cart.totalPrice.value + cart.totalWalletRedeemAmount.value).toBeCloseTo(shown, 3);
      return (await sandbox.call<Cart[]>('GET', '/carts')).find(({ code }) => code === cart.code)?.handover;
    },
  };
}
