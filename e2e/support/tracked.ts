import type { Page } from '@playwright/test';
import { appEvents } from './phone';

/** The general events of these categories, each as "action: label". */
export const tracked = async (page: Page, ...categories: string[]): Promise<string[]> =>
  (await appEvents(page)).flatMap(({ payload }) =>
    payload && categories.includes(payload.event) ? [`${payload.eventAction}: ${payload.eventLabel}`] : [],
  );

/** The labels of the general events with this action. */
export const labelsOf = async (page: Page, action: string): Promise<string[]> =>
  (await appEvents(page)).flatMap(({ payload }) =>
    payload?.eventAction === action ? [payload.eventLabel] : [],
  );
