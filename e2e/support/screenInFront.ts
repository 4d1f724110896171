import { expect, type Page } from '@playwright/test';
import { shownScreens } from './phone';

/** Waits for what the screen in front is called. */
export const screenInFront = (page: Page) => expect.poll(async () => (await shownScreens(page)).at(-1));
