import { settlePhone } from '../../../e2e/support/phone';
import { shownById, shownText } from '../../../e2e/support/shown';
import { countRounds } from '../countRounds';
import { type Figures, spread } from '../figures';
import { onSlowPhone, type SlowPhone } from '../onSlowPhone';
import { timeFromTap } from '../timeFromTap';
import { timeUntil } from '../timeUntil';

/** What goes to a service: the app's own files and pictures do not wait. */
const calls = '^/(?!$|_expo/|assets/|pictures/|favicon)';
const latency = 300;

/** Does something, and tells what it costs until such an element is there, with this text in it. */
type Measure = (act: () => Promise<unknown>, selector: string, text?: string) => Promise<number>;

/** A customer comes back to the shop and buys two scarves. */
async function buy({ page, sandbox }: SlowPhone, measure: Measure): Promise<Record<string, number>> {
  const id = (name: string) => `[data-testid="${name}"]`;
  const tap = (name: string) => () => shownById(page, name).click();
  const start = () => page.goto('/', { waitUntil: 'commit' });
  const filledHome = `${id('fProductCarousel')} ${id('txtPrice')}`;
  const tile = `${id('lstProducts')} ${id('txtPrice')}`;
  const costs: Record<string, number> = {};

  await settlePhone(page, sandbox.origin, { isCustomer: true });
  await measure(start, filledHome);
  await page.goto('about:blank');
  costs['Second start'] = await measure(start, filledHome);
  await measure(tap('Fashion accessories'), '#root', 'Scarves');
  costs['Listing of a category'] = await measure(() => shownText(page, 'Scarves').click(), tile);
  costs.Product = await measure(() => page.locator(tile).first().click(), id('txtProductTitle'));
  costs['Add to basket'] = await measure(tap('btnAddToBasketButton'), id('txtTotalText'));
  costs.Basket = await measure(tap('btnCheckoutNow'), id('txtProductName'));
  const chooseTwo = () => shownById(page, 'picker').selectOption('2');
  costs['Change of quantity'] = await measure(chooseTwo, 'h1', '(2 items)');
  costs.Shipping = await measure(tap('btnProceedToCheckoutButton'), '[role=radio]', 'Home Delivery');
  await measure(() => shownText(page, 'Home Delivery').click(), id('btnIsSubmitButton'));
  costs.Payment = await measure(tap('btnIsSubmitButton'), id('btnPlaceOrder'));
  await measure(tap('toMyCredit'), `${id('toMyCredit')}[aria-checked=false]`);
  await measure(tap('toSavedCard_9002'), id('inpSavedCardCvv'));
  await shownById(page, 'inpSavedCardCvv').fill('737');
  costs.Order = await measure(tap('btnPlaceOrder'), id('txtOrderNumber'));
  return costs;
}

async function countSteps(phone: SlowPhone) {
  await phone.session.send('Emulation.setCPUThrottlingRate', { rate: 1 }); // no clock runs
  return buy(phone, await countRounds(phone.page, ({ pathname }) => new RegExp(calls).test(pathname)));
}

async function timeSteps(phone: SlowPhone) {
  const { page, sandbox } = phone;
  await sandbox.answer({ path: calls, delay: latency });
  return buy(phone, async (act, selector, text) => {
    const isStart = page.url() === 'about:blank';
    if (isStart) await act();
    const time = await (isStart ? timeUntil(page, selector) : timeFromTap(page, act, selector, text));
    await page.waitForTimeout(2000); // the shopper looks at the page, which fetches what else it shows
    return time;
  });
}

export async function measure(): Promise<Figures> {
  const rounds = await onSlowPhone(countSteps);
  const turns: Record<string, number>[] = [];
  while (turns.length < 3) turns.push(await onSlowPhone(timeSteps));
  const steps = Object.entries(rounds).map(([step, count]) => [
    `${step}, rounds of calls: ${count}`,
    spread(turns.map((times) => times[step])),
  ]);
  return { 'Every call takes': `${latency} ms`, ...Object.fromEntries(steps) };
}
