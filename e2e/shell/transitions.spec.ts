import { appProperty } from '../support/appProperty';
import { settlePhone } from '../support/phone';
import { screenInFront } from '../support/screenInFront';
import { expect, test } from '../support/shop';

const screens = ['HomeOffers', 'shopScreen', 'Department', 'BasketScreen', 'signIn', 'HomeScreen'];
const rounds = 3;

test('on a phone that is four times slower a page opens within 100 ms of script time', async ({
  page,
  sandboxUrl,
}) => {
  await settlePhone(page, sandboxUrl);
  await page.goto('/');
  await screenInFront(page).toBe('HomeScreen');

  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await phone.send('Performance.enable', { timeDomain: 'threadTicks' });
  const scriptTime = async () => {
    const { metrics } = await phone.send('Performance.getMetrics');
    return 1000 * (metrics.find(({ name }) => name === 'ScriptDuration')?.value ?? Number.NaN);
  };
  const navigation = await appProperty<{ navigate(name: string): void }>(page, 'navigation', 'stackId');

  // Other work on the machine can spoil a measurement, but not make a slow page fast.
  const best = new Map<string, number>();
  for (let round = 0; round < rounds; round++)
    for (const name of screens) {
      const before = await scriptTime();
      await navigation.evaluate((screen, target) => screen.navigate(target), name);
      await page.waitForTimeout(400);
      best.set(name, Math.min(best.get(name) ?? Number.POSITIVE_INFINITY, (await scriptTime()) - before));
    }
  const measured = [...best].map(([name, time]) => `${name} ${Math.round(time)} ms`).join(', ');
  console.log(`Script time: ${measured}`);
  expect(Math.max(...best.values()), measured).toBeLessThan(100);
});
