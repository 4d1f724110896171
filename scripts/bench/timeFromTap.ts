import type { Page } from '@playwright/test';

/** Runs in the page. */
const watchNextTap = (selector: string) =>
  new Promise<number>((resolve) => {
    const watch = ({ timeStamp: start }: Event) => {
      const look = () =>
        document.querySelector(selector) ? resolve(performance.now() - start) : requestAnimationFrame(look);
      look();
    };
    addEventListener('pointerup', watch, { once: true, capture: true });
  });

/** From the finger's lifting to the first frame that holds such an element. */
export async function timeFromTap(page: Page, tap: () => Promise<void>, selector: string): Promise<number> {
  const timed = page.evaluate(watchNextTap, selector);
  await tap();
  return timed;
}
