import type { Locator, Page } from '@playwright/test';

/** Covered screens stay in the page: of what is visible, the last lies on top. */
const onTop = (found: Locator) => found.filter({ visible: true }).last();

/** Identifiers are labels on Android's face and test ids on that of iOS. */
export const shownById = (page: Page, id: string | RegExp) => onTop(page.getByTestId(id));

export const shownText = (page: Page, text: string | RegExp) => onTop(page.getByText(text, { exact: true }));

/** What lies over a page while it waits. */
export const overlay = (page: Page) => page.getByText('Please wait..').filter({ visible: true });
