import type { Locator } from '@playwright/test';

/** Which of these one-line texts end in dots. */
export const cutTexts = (texts: Locator) =>
  texts.evaluateAll((all) =>
    all.filter((text) => text.scrollWidth > text.clientWidth).map((text) => text.textContent),
  );
