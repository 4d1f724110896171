import type { Page, Route } from '@playwright/test';

/**
 * Keeps the page's calls back until it has no more to ask, then lets them all go: one round. So a call that waits for
 * another's answer comes a round later, however busy the machine is.
 */
export async function countRounds(page: Page, isCall: (address: URL) => boolean) {
  const held: Route[] = [];
  await page.route(isCall, (route) => {
    held.push(route);
  });
  const atRest = async () => {
    for (let known = -1; known !== held.length; ) {
      known = held.length;
      await page.waitForTimeout(700);
      await page.evaluate(() => new Promise((idle) => requestIdleCallback(idle)));
    }
  };
  const letGo = () =>
    Promise.all(
      held.splice(0).map(async (route) => {
        await route.continue();
        await (await route.request().response())?.finished();
      }),
    );

  /** How many rounds it takes until such an element shows. Those that follow are waited for and not counted. */
  return async (act: () => Promise<unknown>, selector: string, text = ''): Promise<number> => {
    const result = page.locator(selector, { hasText: text }).first();
    await act();
    let rounds = 0;
    let isShown = false;
    for (await atRest(); held.length > 0 || !isShown; await atRest()) {
      isShown ||= await result.isVisible();
      if (!isShown && held.length > 0) rounds++;
      await letGo();
    }
    return rounds;
  };
}
