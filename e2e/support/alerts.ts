import { expect, type Page } from '@playwright/test';

const told = new WeakMap<Page, string[]>();

/** The words of every toast, dialog, banner and error view so far, the oldest first. */
export const alertsOf = (page: Page): string[] => told.get(page) ?? [];

/** Takes them down as they show: a toast is gone before a busy machine looks. */
export async function watchAlerts(page: Page): Promise<void> {
  told.set(page, []);
  await page.exposeFunction('__alerted', (words: string) => alertsOf(page).push(words));
  await page.addInitScript(() => {
    if (window !== window.top) return;
    const { __alerted } = window as unknown as { __alerted(words: string): void };
    const known = new WeakMap<Element, string>();
    new MutationObserver(() => {
      for (const alert of document.querySelectorAll('[role=alert], [role=alertdialog]')) {
        // Icons are letters of a font of their own.
        const words = alert.textContent.replace(/\p{Private_Use}/gu, '');
        if (known.get(alert) !== words) __alerted(words);
        known.set(alert, words);
      }
    }).observe(document, { childList: true, characterData: true, subtree: true });
  });
}

/** The shopper is told this, or was since the last one expected. */
export async function expectAlert(page: Page, words: string | RegExp): Promise<void> {
  const wanted = typeof words === 'string' ? expect.stringContaining(words) : expect.stringMatching(words);
  await expect.poll(() => alertsOf(page)).toContainEqual(wanted);
  alertsOf(page).length = 0;
}

export const answerDialog = (page: Page, button: string): Promise<void> =>
  page.getByRole('alertdialog').getByText(button, { exact: true }).click();
