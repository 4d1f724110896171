import type { Page } from '@playwright/test';

/** The words of every toast, dialog, banner and error view from now on: a toast is gone before a busy machine looks. */
export async function watchAlerts(page: Page): Promise<string[]> {
  const alerts: string[] = [];
  await page.exposeFunction('__alerted', (words: string) => alerts.push(words));
  await page.addInitScript(() => {
    const { __alerted } = window as unknown as { __alerted(words: string): void };
    const known = new WeakSet<Element>();
    new MutationObserver(() => {
      for (const alert of document.querySelectorAll('[role=alert], [role=alertdialog]')) {
        // Icons are letters of a font of their own.
        if (!known.has(alert)) __alerted(alert.textContent.replace(/\p{Private_Use}/gu, ''));
        known.add(alert);
      }
    }).observe(document, { childList: true, subtree: true });
  });
  return alerts;
}
