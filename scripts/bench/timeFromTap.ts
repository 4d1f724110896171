import type { Page } from '@playwright/test';

/** Runs in the page. */
const watchNextTap = ([selector, text]: readonly [string, string]) =>
  new Promise<number>((resolve) => {
    const isThere = () =>
      [...document.querySelectorAll(selector)].some((element) => element.textContent?.includes(text));
    const watch = ({ timeStamp: start }: Event) => {
      const look = () => (isThere() ? resolve(performance.now() - start) : requestAnimationFrame(look));
      look();
    };
    // A choice from the browser's own list comes without a tap.
    for (const event of ['pointerup', 'change'])
      addEventListener(event, watch, { once: true, capture: true });
  });

/** From the finger's lifting to the first frame that holds such an element, with this text in it. */
export async function timeFromTap(
  page: Page,
  tap: () => Promise<unknown>,
  selector: string,
  text = '',
): Promise<number> {
  const timed = page.evaluate(watchNextTap, [selector, text] as const);
  await tap();
  return timed;
}
