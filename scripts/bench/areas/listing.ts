import type { Page } from '@playwright/test';
import { listingOn, pagesAsked } from '../../../e2e/support/listing';
import { openScreen } from '../../../e2e/support/openScreen';
import { pressBack, settlePhone } from '../../../e2e/support/phone';
import { shownById } from '../../../e2e/support/shown';
import { type Figures, ratio, spread } from '../figures';
import { inTurns } from '../inTurns';
import { onSlowPhone, type SlowPhone } from '../onSlowPhone';
import { timeFromTap } from '../timeFromTap';

const products = 400;
const rows = products / 2;
const pages = products / 20;

/** One picture under every address: the sandbox would draw for minutes, and keep the pages waiting meanwhile. */
async function servePictures({ page, sandbox }: SlowPhone): Promise<void> {
  const picture = await fetch(`${sandbox.origin}/pictures/tile/nimbra/midi-dress/0.png`);
  if (!picture.ok)
    throw new Error('The sandbox has no such picture: the lists would be measured without any.');
  const body = Buffer.from(await picture.arrayBuffer());
  await page.route('**/pictures/**', (route) => route.fulfill({ body, contentType: 'image/png' }));
}

/** A fling that never tires: half a screen a frame, until the list has stood at its end for two seconds. */
const flingToEnd = (page: Page) =>
  listingOn(page).grid.evaluate(
    (list) =>
      new Promise<void>((resolve) => {
        let moved = performance.now();
        const step = () => {
          const before = list.scrollTop;
          list.scrollTop += 400;
          if (list.scrollTop !== before) moved = performance.now();
          if (performance.now() - moved > 2000) resolve();
          else requestAnimationFrame(step);
        };
        step();
      }),
  );

/** From the top to the end: work a row, and the memory that is held afterwards. */
async function pass({ page, workTime, memory }: SlowPhone, hasEnded = async () => true) {
  await listingOn(page).scrollTo(0);
  await page.waitForTimeout(1000);
  const [time, held] = [await workTime(), await memory()];
  do await flingToEnd(page);
  while (!(await hasEnded()));
  return { time: ((await workTime()) - time) / rows, growth: (await memory()) - held };
}

interface Fiber {
  readonly tag: number;
  readonly child?: Fiber;
  readonly sibling?: Fiber;
  readonly memoizedProps?: { readonly productDetails?: object };
}

/** The inputs of every tile as it was last drawn: a tile that is drawn again has new ones. */
const tileInputs = (page: Page) =>
  page.evaluateHandle(() => {
    const root = document.getElementById('root') as unknown as Record<
      string,
      { stateNode: { current: Fiber } }
    >;
    const key = Object.keys(root).find((name) => name.startsWith('__reactContainer$')) ?? '';
    const inputs: object[] = [];
    const open = [root[key].stateNode.current];
    for (let fiber = open.pop(); fiber; fiber = open.pop()) {
      if (fiber.tag === 0 && fiber.memoizedProps?.productDetails) inputs.push(fiber.memoizedProps);
      open.push(...[fiber.sibling, fiber.child].filter((next) => !!next));
    }
    return inputs;
  });

async function redrawnByHeart(page: Page): Promise<string> {
  const before = await tileInputs(page);
  await listingOn(page).grid.getByRole('checkbox').first().click();
  await page.waitForTimeout(2000);
  return page.evaluate(
    ([old, now]) => `${now.filter((inputs) => !old.includes(inputs)).length} of ${now.length}`,
    [before, await tileInputs(page)],
  );
}

/** A category on Home, tapped six times: until the listing's tiles stand with their prices. */
async function openings({ page, sandbox }: SlowPhone): Promise<number[]> {
  await settlePhone(page, sandbox.origin);
  await page.goto('/');
  await shownById(page, 'Fashion accessories').click();
  const category = page.getByText('Scarves', { exact: true }).last();
  await category.scrollIntoViewIfNeeded();
  const grid = '[data-testid="lstProducts"]';
  const times: number[] = [];
  while (times.length < 6) {
    await page.waitForTimeout(2000);
    times.push(await timeFromTap(page, () => category.tap(), `${grid} [data-testid="txtPrice"]`));
    await pressBack(page);
    await page.locator(grid).waitFor({ state: 'detached' });
  }
  return times;
}

/** The same tiles without anything that the listing does around them. */
async function flingGrid(phone: SlowPhone) {
  await servePictures(phone);
  await phone.page.goto('/?story=BareGrid');
  return { first: await pass(phone), again: await pass(phone) };
}

async function flingListing(phone: SlowPhone) {
  const { page, sandbox } = phone;
  await servePictures(phone);
  await sandbox.call('POST', '/search', { products });
  await settlePhone(page, sandbox.origin, { isCustomer: true });
  await page.goto('/');
  await page.getByRole('tablist').last().waitFor();
  await openScreen(page, 'ProductSearch', { searchCriteria: { query: '', facets: [] } });
  await listingOn(page).count.waitFor();
  await page.waitForTimeout(2000);
  const heart = await redrawnByHeart(page);
  const first = await pass(phone, async () => (await pagesAsked(sandbox)).at(-1)?.page === pages);
  return { heart, first, again: await pass(phone) };
}

export async function measure(): Promise<Figures> {
  const [first, ...later] = await onSlowPhone(openings);
  const [listing, grid] = await inTurns(
    3,
    () => onSlowPhone(flingListing),
    () => onSlowPhone(flingGrid),
  );
  const times = (turns: typeof grid, which: 'first' | 'again') => turns.map((turn) => turn[which].time);
  const growth = (which: 'first' | 'again') =>
    spread(
      listing.map((turn) => turn[which].growth / 1024),
      'KB',
    );
  return {
    'From the tap on a category to the first tiles': spread(later),
    '  the first time': `${Math.round(first)} ms`,
    'Down 400 products, fetching them: work a row': spread(times(listing, 'first'), 'ms', 1),
    '  against a grid of pictures with two texts': ratio(times(listing, 'first'), times(grid, 'first')),
    '  memory gained, the products among it': growth('first'),
    'Down the same rows once more: work a row': spread(times(listing, 'again'), 'ms', 1),
    '  against the same grid once more': ratio(times(listing, 'again'), times(grid, 'again')),
    '  memory gained': growth('again'),
    'Tiles that a heart redraws': listing[0].heart,
  };
}
