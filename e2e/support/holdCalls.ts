import type { Page, Request } from '@playwright/test';

/** Keeps these calls back until the journey lets them go: a delay would run out on a busy machine. */
export async function holdCalls(page: Page, address: RegExp, only = (_: Request) => true) {
  const isHeld = (request: Request) => address.test(request.url()) && only(request);
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(address, async (route) => {
    if (isHeld(route.request())) await released;
    await route.continue();
  });
  return {
    asked: page.waitForRequest(isHeld),
    /** Ends when the first answer has arrived and is drawn. */
    async letThrough(): Promise<void> {
      const arrived = page.waitForEvent('requestfinished', isHeld);
      release();
      await arrived;
      await page.evaluate(
        () => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))),
      );
    },
  };
}
