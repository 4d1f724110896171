import type { Locator, Page } from '@playwright/test';
import { type LoyaltyCase, loyaltyEndings } from '../../sandbox/loyaltyNumbers';
import type { SandboxControl } from '../../sandbox/SandboxControl';
import { openScreen } from '../support/openScreen';
import { openShop, type Visit } from '../support/openShop';
import { openTab } from '../support/openTab';
import { screenInFront } from '../support/screenInFront';

/** The customer's screen for the programme, in the account tab. */
export async function openLoyalty(
  page: Page,
  { origin }: SandboxControl,
  { route = 'loyaltyNew', ...visit }: Visit & { readonly route?: string } = {},
): Promise<void> {
  await openShop(page, origin, { isCustomer: true, ...visit });
  await openTab(page, 'account');
  await screenInFront(page).toBe('MyAccountScreen');
  await openScreen(page, route);
}

export const setRecord = (sandbox: SandboxControl, change: object = {}) =>
  sandbox.call('PATCH', '/loyalty', { memberLinkingStatus: 'UNLINKED', memberStatus: '', ...change });

export const mobileFor = (which: LoyaltyCase) => `5098765${loyaltyEndings[which]}`;

/** Fills in the one field of the form in front, and sends it. */
export async function submit(byId: (id: string) => Locator, field: string, text: string): Promise<void> {
  await byId(field).fill(text);
  await byId('btnIsSubmitButton').click();
}
