import type { Page } from '@playwright/test';
import { listingOn, pagesAsked } from '../../../e2e/support/listing';
import { openScreen } from '../../../e2e/support/openScreen';
import { pressBack, settlePhone } from '../../../e2e/support/phone';
import { type Figures, kilobytes, median, milliseconds, ratio } from '../figures';
import { emptyAppFirstScreen } from '../firstScreen';
import { onSlowPhone, type SlowPhone } from '../onSlowPhone';
import { timeFromTap } from '../timeFromTap';

const products = 800;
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

/** From the top to the end: script time a row, and the memory that is held afterwards. */
async function pass({ page, scriptTime, memory }: SlowPhone, hasEnded = async () => true) {
  await listingOn(page).scrollTo(0);
  await page.waitForTimeout(1000);
  const [time, held] = [await scriptTime(), await memory()];
  do await flingToEnd(page);
  while (!(await hasEnded()));
  return { time: ((await scriptTime()) - time) / rows, growth: (await memory()) - held };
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
  await page.getByLabel('Fashion accessories').click();
  const category = page.getByText('Scarves', { exact: true }).last();
  await category.scrollIntoViewIfNeeded();
  const grid = '[aria-label="lstProducts"]';
  const times: number[] = [];
  while (times.length < 6) {
    await page.waitForTimeout(2000);
    times.push(await timeFromTap(page, () => category.tap(), `${grid} [aria-label="txtPrice"]`));
    await pressBack(page);
    await page.locator(grid).waitFor({ state: 'detached' });
  }
  return times;
}

export async function measure(): Promise<Figures> {
  const empty = await emptyAppFirstScreen();
  const [first, ...later] = await onSlowPhone(openings);
  const bare = await onSlowPhone(async (phone) => {
    await servePictures(phone);
    await phone.page.goto('/?story=BareGrid&platform=ios');
    return pass(phone);
  });
  return onSlowPhone(async (phone) => {
    const { page, sandbox } = phone;
    await servePictures(phone);
    await sandbox.call('POST', '/search', { products });
    await settlePhone(page, sandbox.origin, { isCustomer: true });
    await page.goto('/?platform=ios'); // its identifiers are plain test ids
    await page.getByRole('tablist').last().waitFor();
    await openScreen(page, 'ProductSearch', { searchCriteria: { query: '', facets: [] } });
    await listingOn(page).count.waitFor();
    await page.waitForTimeout(2000);
    const heart = await redrawnByHeart(page);
    const paging = await pass(phone, async () => (await pagesAsked(sandbox)).at(-1)?.page === pages);
    const loaded = await pass(phone);
    const perRow = (time: number) => `${time.toFixed(1)} ms`;
    return {
      'From the tap on a category to the first tiles': milliseconds(median(later)),
      '  against the empty app’s first screen': ratio(median(later), empty.time),
      '  the run’s first listing': milliseconds(first),
      'A bare grid of 800 tiles: script time a row': perRow(bare.time),
      'The listing, fetching its 40 pages: script time a row': perRow(paging.time),
      '  beside the bare grid, with the fetching': ratio(paging.time, bare.time),
      '  memory gained, the products among it': kilobytes(paging.growth),
      'The same rows once more: script time a row': perRow(loaded.time),
      '  beside the bare grid': ratio(loaded.time, bare.time),
      '  memory gained': kilobytes(loaded.growth),
      'Tiles that a heart redraws': heart,
    };
  });
}
