import { expect, type Page } from '@playwright/test';
import type { SandboxControl } from '../../sandbox/SandboxControl';
import { screenInFront } from './screenInFront';

const inFront = (page: Page, id: string) => page.getByTestId(id).filter({ visible: true });

/** The search screen in front. */
export const searchOn = (page: Page) => ({
  field: inFront(page, 'savContainer').getByTestId('tiSearchInput'),
  rows: (id: string) => inFront(page, id),
});

/** Starts the app in this group of the suggestions' experiment and taps Home's search bar. */
export async function startSearch(page: Page, sandbox: SandboxControl, variant: 'A' | 'B' | 'control') {
  await sandbox.experiments(
    variant === 'control'
      ? { Search_Dropdown_VARIANTB: 'off' }
      : { [`Search_Dropdown_VARIANT${variant}`]: 'variant' },
  );
  await page.goto('/');
  await screenInFront(page).toBe('HomeScreen');
  await inFront(page, 'tiSearchInput').click();
  await expect(searchOn(page).field).toBeFocused();
  return searchOn(page);
}
