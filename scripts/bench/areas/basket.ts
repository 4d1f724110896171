import { openTab } from '../../../e2e/support/openTab';
import { settlePhone } from '../../../e2e/support/phone';
import { type Figures, ratio, spread } from '../figures';
import { inTurns } from '../inTurns';
import { onSlowPhone, type SlowPhone } from '../onSlowPhone';
import { timeFromTap } from '../timeFromTap';

/** Runs in the page: scrolls the list by a few points at each frame, and gives how long a frame takes. */
async function timeFrame(list: Element): Promise<number> {
  const start = performance.now();
  const count = 120;
  for (let frame = 0; frame < count; frame++) {
    list.scrollTop += 12;
    await new Promise(requestAnimationFrame);
  }
  const time = performance.now() - start;
  list.scrollTop = 0;
  return time / count;
}

const shopWith =
  (count: number) =>
  async ({ page, sandbox, workTime }: SlowPhone) => {
    await settlePhone(page, sandbox.origin);
    await page.goto('/');
    await page.getByTestId('fProductCarousel').first().waitFor();
    await page.waitForLoadState('networkidle');
    await sandbox.call('POST', '/carts/fill', { count });

    const opening = await timeFromTap(page, () => openTab(page, 'basket'), '[data-testid="txtProductName"]');
    const frame = await page.getByTestId('slBasketItems').evaluate(timeFrame);
    await page.waitForTimeout(4000); // the lines out of sight are drawn

    const before = await workTime();
    await page.getByTestId('picker').first().selectOption('2');
    await page.getByText(`(${count + 1} items)`).waitFor();
    await page.waitForTimeout(1000);
    return { opening, frame, change: (await workTime()) - before };
  };

export async function measure(): Promise<Figures> {
  const [forty, four] = await inTurns(
    3,
    () => onSlowPhone(shopWith(40)),
    () => onSlowPhone(shopWith(4)),
  );
  const both = (figure: keyof (typeof forty)[number]) => {
    const [long, short] = [forty, four].map((turns) => turns.map((times) => times[figure]));
    return `${spread(long)}, against four lines ${ratio(long, short)}`;
  };
  return {
    'Forty lines: from the tap to the first of them': both('opening'),
    'A frame while scrolling': both('frame'),
    'Work for a change of quantity': both('change'),
  };
}
