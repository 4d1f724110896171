import { openTab } from '../../../e2e/support/openTab';
import { settlePhone } from '../../../e2e/support/phone';
import { type Figures, median, milliseconds, ratio } from '../figures';
import { onSlowPhone, type SlowPhone } from '../onSlowPhone';
import { timeFromTap } from '../timeFromTap';

/** Runs in the page: scrolls the list by a few points at each frame, and gives how long the frames took. */
async function scrollFrames(list: Element): Promise<number[]> {
  const frames: number[] = [];
  for (let last = performance.now(); frames.length < 120; last = performance.now()) {
    list.scrollTop += 12;
    await new Promise(requestAnimationFrame);
    frames.push(performance.now() - last);
  }
  list.scrollTop = 0;
  return frames;
}

type Times = Record<'opening' | 'frame' | 'change', number>;

const shopWith =
  (count: number) =>
  async ({ page, sandbox, scriptTime }: SlowPhone): Promise<Times> => {
    await settlePhone(page, sandbox.origin);
    await page.goto('/');
    await page.getByLabel('fProductCarousel').first().waitFor();
    await page.waitForLoadState('networkidle');
    await sandbox.call('POST', '/carts/fill', { count });

    const opening = await timeFromTap(page, () => openTab(page, 'basket'), '[aria-label="txtProductName"]');
    const frame = median(await page.getByLabel('slBasketItems').evaluate(scrollFrames));
    await page.waitForTimeout(4000); // the lines out of sight are drawn

    const before = await scriptTime();
    await page.getByLabel('picker', { exact: true }).first().selectOption('2');
    await page.getByText(`(${count + 1} items)`).waitFor();
    await page.waitForTimeout(1000);
    return { opening, frame, change: (await scriptTime()) - before };
  };

export async function measure(): Promise<Figures> {
  // In turns, since one run alone can be off by half.
  const turns: Record<'four' | 'forty', Times>[] = [];
  for (let turn = 0; turn < 3; turn++)
    turns.push({ four: await onSlowPhone(shopWith(4)), forty: await onSlowPhone(shopWith(40)) });
  const both = (figure: keyof Times) => {
    const four = median(turns.map((times) => times.four[figure]));
    const forty = median(turns.map((times) => times.forty[figure]));
    return `${milliseconds(forty)}, ${ratio(forty, four)} that of four lines`;
  };
  return {
    'Forty lines: from the tap to the first of them': both('opening'),
    'A frame while scrolling': both('frame'),
    'Scripts for a change of quantity': both('change'),
  };
}
