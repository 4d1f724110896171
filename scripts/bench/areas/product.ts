import type { Locator, Page } from '@playwright/test';
import { countRedraws } from '../../../e2e/support/countRedraws';
import { pressBack, settlePhone } from '../../../e2e/support/phone';
import { chooseSizeAndQuantity, startOnProduct } from '../../../e2e/support/productPage';
import { specialCode } from '../../../sandbox/catalogue/specialProducts';
import { type Figures, kilobytes, spread } from '../figures';
import { onSlowPhone, type SlowPhone } from '../onSlowPhone';

interface Opening {
  /** From the tap to picture, name and price. */
  readonly firstSight: number;
  /** From the tap to the overview, which lies below the fold. */
  readonly rest: number;
}

/** Runs in the page: from the next tap, looks at every frame. */
const timeOpening = () =>
  new Promise<Opening>((resolve) => {
    const find = (id: string) => document.querySelector(`[data-testid="${id}"]`);
    const hasFirstSight = () =>
      find('txtProductTitle')?.parentElement?.parentElement?.nextElementSibling?.querySelector(
        '[data-testid="txtPrice"]',
      ) && find('imgProduct')?.querySelector<HTMLImageElement>('img[src*="/pictures/"]')?.naturalWidth;
    const watch = ({ timeStamp: start }: Event) => {
      let [firstSight, rest] = [0, 0];
      const look = () => {
        const time = performance.now() - start;
        if (!firstSight && hasFirstSight()) firstSight = time;
        if (!rest && find('txtOverviewHeading')) rest = time;
        if (firstSight && rest) resolve({ firstSight, rest });
        else requestAnimationFrame(look);
      };
      look();
    };
    addEventListener('touchend', watch, { once: true, capture: true });
  });

async function openAndClose(page: Page, tile: Locator): Promise<Opening> {
  await tile.scrollIntoViewIfNeeded();
  await page.waitForTimeout(600);
  const timed = page.evaluate(timeOpening);
  await tile.tap();
  const opening = await timed;
  await page.getByRole('heading', { name: 'You may also like' }).last().waitFor();
  await page.waitForTimeout(500);
  await pressBack(page);
  await page.getByTestId('txtProductTitle').waitFor({ state: 'detached' });
  return opening;
}

/** Thirty pages, opened from a rail of the home screen. */
async function browse({ page, sandbox, memory }: SlowPhone) {
  await settlePhone(page, sandbox.origin);
  await page.goto('/');
  const tiles = page.getByTestId('fProductCarousel').first().getByTestId('txtPrice');
  await tiles.first().waitFor();
  await page.waitForLoadState('networkidle');

  const openings: Opening[] = [];
  const held: number[] = [];
  for (let turn = 1; turn <= 30; turn++) {
    openings.push(await openAndClose(page, tiles.nth(turn % 3)));
    // The browser build keeps its last thousand events for tests to read; a phone keeps none.
    await page.evaluate('window.__appEvents.length = 0');
    if (turn === 3 || turn === 30) held.push(await memory());
  }
  return { openings, held };
}

/** The two sizes by turns, each with two pieces. */
async function choose({ page, sandbox, workTime }: SlowPhone) {
  await startOnProduct(page, sandbox.origin, specialCode('orvella', 'colorsAndSizes'));
  await page.getByText('Load More Products').waitFor();
  await chooseSizeAndQuantity(page, 0);
  const choices: { watched: number; redrawn: number; time: number }[] = [];
  for (const size of [1, 0, 1]) {
    await page.waitForTimeout(2000);
    const before = await workTime();
    const redraws = await countRedraws(page, () => chooseSizeAndQuantity(page, size));
    choices.push({ ...redraws, time: (await workTime()) - before });
  }
  return choices;
}

export async function measure(): Promise<Figures> {
  const { openings, held } = await onSlowPhone(browse);
  const choices = await onSlowPhone(choose);
  const [first, ...later] = openings;
  return {
    'From the tap on a tile to picture, name and price': spread(later.map(({ firstSight }) => firstSight)),
    '  the first time': `${Math.round(first.firstSight)} ms`,
    'From the tap to the sections below the fold': spread(later.map(({ rest }) => rest)),
    'Work for another size and quantity': spread(choices.map(({ time }) => time)),
    'Elements of gallery, reviews and rails that it redraws': `${choices[0].redrawn} of ${choices[0].watched}`,
    'Memory after three pages': kilobytes(held[0]),
    '  after thirty': kilobytes(held[1]),
  };
}
