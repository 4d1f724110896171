import { openScreen } from '../../../e2e/support/openScreen';
import { settlePhone } from '../../../e2e/support/phone';
import { type Figures, spread } from '../figures';
import { onSlowPhone } from '../onSlowPhone';

const screens = ['HomeOffers', 'shopScreen', 'BasketScreen', 'signIn', 'HomeScreen'];
const rounds = 3;

export const measure = (): Promise<Figures> =>
  onSlowPhone(async ({ page, sandbox, workTime }) => {
    await settlePhone(page, sandbox.origin);
    await page.goto('/');
    await page.getByRole('tablist').waitFor();
    await page.waitForLoadState('networkidle');

    const times = screens.map((): number[] => []);
    for (let round = 0; round < rounds; round++)
      for (const [index, name] of screens.entries()) {
        const before = await workTime();
        await openScreen(page, name);
        await page.waitForTimeout(1000);
        times[index].push((await workTime()) - before);
      }
    return Object.fromEntries(screens.map((name, index) => [`Work to open ${name}`, spread(times[index])]));
  });
