import { userCall } from '#/api/commerceCall';
import { UserRepository } from '#/api/UserRepository';
import { AlgoliaService } from '../search/AlgoliaService';
import { latest, shopperRequest } from '../workflow';
import { UserActions as A } from './UserActions';

/** Of what the customer has bought, the products that the shop has marked as worth buying again. */
async function findBuyAgainProducts() {
  const { productDataList: codes } = (await UserRepository.fetchBuyAgainProducts(
    await userCall({ fields: 'FULL' }),
  )) as { readonly productDataList?: readonly string[] };
  if (!codes?.length) return [];
  const facetFilter = ['badge.invisible:BUYITAGAIN', codes.map((code) => `objectID:${code}`)];
  return (await AlgoliaService.getSearchResults({ facets: [], facetFilter, page: 0 })).products;
}

/** Null hides the rail, after a failure too. */
export const buyAgainWorkflow = latest(
  A.fetchBuyAgainProducts,
  shopperRequest(
    findBuyAgainProducts,
    (products) => [A.fetchBuyAgainProductsDone(products.length > 0 ? products : null)],
    () => [A.fetchBuyAgainProductsDone(null)],
  ),
);
