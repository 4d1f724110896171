import type { Page } from '@playwright/test';
import { shownById } from './shown';

/** What every address form asks for. */
export async function fillAddressLines(page: Page): Promise<void> {
  await shownById(page, 'inpFullname').fill('Omar Nasser');
  await shownById(page, 'inpAddressline1').fill('Creek House');
  await shownById(page, 'inpAddressline2').fill('Floor 3');
}
