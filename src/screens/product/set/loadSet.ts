import { CTLConstants } from '#/events/CTLConstants';
import { AlgoliaService } from '#/features/search/AlgoliaService';
import type { SearchProduct } from '#/features/search/models/SearchProduct';

export interface SetMember {
  readonly code: string;
  readonly quantity: number;
}

/** A search that fails finds nothing: the list shows what the other one found. */
const search = (codes: readonly string[]): Promise<readonly SearchProduct[]> =>
  AlgoliaService.getModularResults({ facetFilters: codes.map((code) => CTLConstants.objectId + code) }).then(
    ({ products }) => products,
    () => [],
  );

/** The set's products, each once; first the page's own, where it can be bought. */
export async function loadSet(members: readonly SetMember[], ownCode?: string): Promise<SearchProduct[]> {
  const found = await Promise.all([
    ownCode ? search([ownCode]) : [],
    search(members.map(({ code }) => code)),
  ]);
  return found.flat().filter(({ id }, place, all) => all.findIndex((other) => other.id === id) === place);
}
