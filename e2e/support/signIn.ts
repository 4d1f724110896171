import type { Locator } from '@playwright/test';
import { shopper } from '../../sandbox/customers';

/** Fills in the sign-in screen, which is in front, and sends it. */
export async function signIn(
  byId: (id: string) => Locator,
  { email, password }: { email: string; password: string } = shopper,
): Promise<void> {
  await byId('inpUsername').fill(email);
  await byId('inpPassword').fill(password);
  await byId('btnIsSubmitButton').click();
}
