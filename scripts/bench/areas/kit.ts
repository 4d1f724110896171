import { fling } from '../../../e2e/support/fling';
import { type Figures, spread } from '../figures';
import { onSlowPhone, type SlowPhone } from '../onSlowPhone';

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

async function fling200Rows({ page, session }: SlowPhone): Promise<number[]> {
  await page.goto('/?story=LongList');
  await page.getByText('Row 1', { exact: true }).waitFor();
  const measured = page.evaluate(frameTimes);
  for (let turn = 0; turn < 4; turn++) {
    await fling(session, page, [200, 700], [200, 200]);
    await page.waitForTimeout(300);
  }
  return measured;
}

export async function measure(): Promise<Figures> {
  const runs: number[][] = [];
  while (runs.length < 3) runs.push(await onSlowPhone(fling200Rows));
  return {
    'Flings over 200 rows: longest frame': spread(runs.map((frames) => Math.max(...frames))),
    'Frames that took more than 50 ms': spread(
      runs.map((frames) => (100 * frames.filter((time) => time > 50).length) / frames.length),
      '%',
    ),
  };
}
