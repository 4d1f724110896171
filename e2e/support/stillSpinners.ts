import type { BrowserContext } from '@playwright/test';

/** Spinners are there, but do not turn: the browser would draw the page anew all the time. */
export const stillSpinners = (context: BrowserContext) =>
  context.addInitScript(() => {
    const sheet = new CSSStyleSheet();
    sheet.replaceSync('[role=progressbar] *, #launch-image { animation: none !important }');
    document.adoptedStyleSheets.push(sheet);
  });
