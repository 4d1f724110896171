import { endpoint, record } from '#/api/endpoint';
import { HybrisApiNames } from '#/http/HybrisApiNames';

const names = HybrisApiNames.favourites;
const wishlist = 'v2/{siteId}/{language}/customer/wishlist/current';

/** Any other answer, an empty one too, is a refusal. */
const confirmation = (answer: unknown) => ({ success: record(answer).success === true });

function codes(answer: unknown): { readonly productCode: readonly string[] } {
  const { productCode } = record(answer);
  return { productCode: Array.isArray(productCode) ? productCode : [] };
}

/** The wishlist of the customer whose token a call carries. */
export const FavouritesRepository = {
  addProductToFavourites: endpoint(
    'POST form',
    `${wishlist}/addProduct`,
    names.addProductToFavourites,
    confirmation,
  ),
  removeProductFromFavourites: endpoint(
    'DELETE',
    `${wishlist}/removeProduct`,
    names.removeProductFromFavourites,
    confirmation,
  ),
  /** Oldest first. */
  getProductCodes: endpoint('GET', `${wishlist}/getProductCodes`, names.getProductCodes, codes),
};
