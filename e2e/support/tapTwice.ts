import type { Locator } from '@playwright/test';
import { holdCalls } from './holdCalls';

/** Two taps, too far apart for the button to join them, while the call of the first is still under way. */
export async function tapTwice(button: Locator, call: RegExp): Promise<void> {
  const slow = await holdCalls(button.page(), call);
  await button.evaluate(async (element: HTMLElement) => {
    for (const _ of ['first', 'second']) {
      element.click();
      await new Promise((answered) => setTimeout(answered, 250));
    }
  });
  await slow.letThrough();
}
