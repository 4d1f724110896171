import type { Page } from '@playwright/test';
import { screenInFront } from '../support/screenInFront';
import { shownById } from '../support/shown';

/** What the journeys do on the screens of a gift-card purchase, on Android's face. */
export function giftCardSteps(page: Page) {
  const byId = (id: string) => shownById(page, id);
  return {
    /** Fills in the form for a new card and sends it. */
    async add(dirhams: number, name: string, email: string): Promise<void> {
      await screenInFront(page).toBe('addGiftCardScreen');
      await page.locator('select').filter({ visible: true }).last().selectOption(`egift-${dirhams}`);
      await byId('inpFullname').fill(name);
      await byId('inpEmailaddress').fill(email);
      await byId('btnIsSubmitButton').click();
    },
    recipients: page.getByTestId('txtGiftCardHolderName').filter({ visible: true }),
  };
}
