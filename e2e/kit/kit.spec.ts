import type { CDPSession, Page } from '@playwright/test';
import { expect, test } from '../support/shop';

test.use({ hasTouch: true });

type Point = readonly [x: number, y: number];

/** A finger that pulls from one point to another and is lifted in full movement. */
async function fling(touch: CDPSession, page: Page, from: Point, to: Point): Promise<void> {
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', point?: Point) =>
    touch.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: point ? [{ x: point[0], y: point[1] }] : [],
    });
  const steps = 10;
  await send('touchStart', from);
  for (let step = 1; step <= steps; step++) {
    const part = step / steps;
    await send('touchMove', [from[0] + (to[0] - from[0]) * part, from[1] + (to[1] - from[1]) * part]);
    await page.waitForTimeout(8);
  }
  await send('touchEnd');
}

test('in Arabic a carousel begins at the right and is pulled to the right', async ({ page }) => {
  await page.goto('/?story=AutoScrollCarousel&lang=ar');
  const touch = await page.context().newCDPSession(page);
  const left = async (index: number) => (await page.getByTestId(`picture ${index}`).boundingBox())?.x;
  await expect.poll(() => left(0)).toBe(0);
  expect(await left(1)).toBe(-390);

  // The last pull finds no further page, and the browser must not take it for its own "back".
  for (const index of [1, 2, 2]) {
    await fling(touch, page, [40, 250], [340, 250]);
    await expect.poll(() => left(index)).toBe(0);
  }
  await fling(touch, page, [340, 250], [40, 250]);
  await expect.poll(() => left(1)).toBe(0);
});

test('HTML from the backend cannot read what the shop stores', async ({ page, byId }) => {
  await page.goto('/?story=WebViewModal');
  await byId('btnSize guide').click();
  const guide = page.frameLocator('iframe').getByText('Chest');
  await expect(guide).toBeVisible();
  await expect(guide.evaluate(() => localStorage.length)).rejects.toThrow(/localStorage/);
});

test('200 rows scroll smoothly on a phone that is four times slower', async ({ page }) => {
  await page.goto('/?story=LongList');
  await expect(page.getByText('Row 1', { exact: true })).toBeVisible();
  const touch = await page.context().newCDPSession(page);
  await touch.send('Emulation.setCPUThrottlingRate', { rate: 4 });

  /** How long the page took for each of its frames while a finger threw the list up. */
  const measure = async (): Promise<number[]> => {
    const frames = page.evaluate(
      () =>
        new Promise<number[]>((resolve) => {
          const times: number[] = [];
          const next = (time: number) => {
            times.push(time);
            if (time - times[0] < 2500) requestAnimationFrame(next);
            else resolve(times.slice(1).map((end, index) => end - times[index]));
          };
          requestAnimationFrame(next);
        }),
    );
    for (let turn = 0; turn < 4; turn++) {
      await fling(touch, page, [200, 700], [200, 200]);
      await page.waitForTimeout(300);
    }
    return frames;
  };

  // Other work on the machine can spoil a measurement, but not make a slow list fast.
  await expect(async () => {
    const frames = await measure();
    expect(Math.max(...frames)).toBeLessThan(250);
    expect(frames.filter((duration) => duration > 50).length / frames.length).toBeLessThan(0.15);
  }).toPass({ timeout: 20_000 });
  await expect(page.getByText('Row 1', { exact: true })).toBeHidden();
});
