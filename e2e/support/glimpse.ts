import type { Page } from '@playwright/test';

/** Waits for words that are in sight for a moment only. The page itself looks, so begin before what brings them. */
export const glimpse = (page: Page, words: string) =>
  page.waitForFunction((wanted) => {
    const holders = [...document.querySelectorAll('div[dir]:not(:has(div))')].filter((it) =>
      it.textContent.includes(wanted),
    );
    return holders
      .map((it) => it.getBoundingClientRect())
      .some(({ top, bottom }) => bottom > 0 && top < innerHeight);
  }, words);
