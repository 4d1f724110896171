import type { Page } from '@playwright/test';

const tabs = ['home', 'shop', 'basket', 'favourites', 'account'] as const;

/** Taps a tab, on either phone's face and in either language. */
export const openTab = (page: Page, tab: (typeof tabs)[number]): Promise<void> =>
  page.getByRole('tablist').last().getByRole('tab').nth(tabs.indexOf(tab)).click();
