import type { CDPSession, Page } from '@playwright/test';

type Point = readonly [x: number, y: number];

/** A finger that pulls from one point to another and is lifted in full movement. */
export async function fling(touch: CDPSession, page: Page, from: Point, to: Point): Promise<void> {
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
