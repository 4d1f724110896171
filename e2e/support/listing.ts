import { expect, type Locator, type Page } from '@playwright/test';
import type { SandboxControl } from '../../sandbox/SandboxControl';
import { openScreen } from './openScreen';

const inFront = (found: Locator) => found.filter({ visible: true });

/** The listing in front. */
export const listingOn = (page: Page) => {
  const grid = inFront(page.getByTestId('lstProducts'));
  const count = inFront(page.getByTestId('txtProductCount'));
  return {
    grid,
    count,
    pictures: grid.getByTestId('viwProductImage'),
    button: (name: string | RegExp) => inFront(page.getByRole('button', { name, exact: true })).last(),
    total: async () => Number(await count.textContent()),
    offset: () => grid.evaluate((list) => list.scrollTop),
    scrollTo: (top: number) => grid.evaluate((list, y) => list.scrollBy(0, y - list.scrollTop), top),
    /** On and on, until the check passes. */
    scrollUntil: (check: () => Promise<unknown>) =>
      expect(async () => {
        await grid.evaluate((list) => list.scrollBy(0, 600));
        await check();
      }).toPass({ intervals: [50] }),
  };
};

/** Opens the first tab's listing, or that of the tab whose route is named, and waits for its count. */
export async function openListing(page: Page, criteria: object, route = 'HomeProductSearch', params = {}) {
  await openScreen(page, route, { searchCriteria: { facets: [], ...criteria }, ...params });
  await expect(listingOn(page).count).toBeVisible();
}

interface Query {
  readonly indexName: string;
  readonly page?: number;
  readonly hitsPerPage?: number;
  readonly facetFilters?: readonly unknown[];
}

/** The pages of products that the search service was asked for; counts and sub-categories are none. */
export const pagesAsked = async (sandbox: SandboxControl): Promise<Query[]> =>
  (await sandbox.requests('/queries'))
    .map(({ body }) => (typeof body === 'string' ? JSON.parse(body) : body)?.requests[0] as Query)
    .filter((query) => query?.hitsPerPage === 20 && query.page !== undefined);
