import { fling } from '../../../e2e/support/fling';
import { type Figures, milliseconds } from '../figures';
import { onSlowPhone } from '../onSlowPhone';

/** How long the page takes for each of its frames during the next seconds. */
const frameTimes = () =>
  new Promise<number[]>((resolve) => {
    const times: number[] = [];
    const next = (time: number) => {
      times.push(time);
      if (time - times[0] < 2500) requestAnimationFrame(next);
      else resolve(times.slice(1).map((end, index) => end - times[index]));
    };
    requestAnimationFrame(next);
  });

export const measure = (): Promise<Figures> =>
  onSlowPhone(async ({ page, session }) => {
    await page.goto('/?story=LongList');
    await page.getByText('Row 1', { exact: true }).waitFor();
    const measured = page.evaluate(frameTimes);
    for (let turn = 0; turn < 4; turn++) {
      await fling(session, page, [200, 700], [200, 200]);
      await page.waitForTimeout(300);
    }
    const frames = await measured;
    return {
      'A fling over 200 rows: longest frame': milliseconds(Math.max(...frames)),
      'Frames that took more than 50 ms': `${frames.filter((time) => time > 50).length} of ${frames.length}`,
    };
  });
