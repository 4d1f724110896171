import type { Page } from '@playwright/test';
import { appProperty } from './appProperty';

/** Goes to a screen by its name, as the app does, where a journey has no use for the way there. */
export async function openScreen(page: Page, name: string, params: object = {}): Promise<void> {
  const navigation = await appProperty<{ navigate(name: string, params: object): void }>(
    page,
    'navigation',
    'stackId',
  );
  await navigation.evaluate((screen, [target, handed]) => screen.navigate(target, handed), [
    name,
    params,
  ] as const);
}
