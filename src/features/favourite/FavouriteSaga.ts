import { AlgoliaService } from '../search/AlgoliaService';
import { latest, read, run, tell, waitForShopper, watcher } from '../workflow';
import { FavouriteActions as A } from './FavouriteActions';
import { FavouriteHelper } from './FavouriteHelper';
import { FavouriteSelector } from './FavouriteSelector';
import { heartWorkflow } from './heartWorkflow';

export const watchFavourite = watcher(
  ...heartWorkflow,
  // The wishlist names only codes: its products come from the search service.
  latest(A.getWishlistProducts, function* ({ productIds, applyFilters, currentProductFetchIndex, callback }) {
    try {
      const { products } = yield* waitForShopper(
        AlgoliaService.getModularResults({
          facetFilters: productIds,
          applyFilters,
          isFavAlgoliaRequest: true,
        }),
      );
      const shown = currentProductFetchIndex > 0 ? yield* read(FavouriteSelector.wishlistProducts) : [];
      const codes = yield* read(FavouriteSelector.getFavouriteProductsIds);
      const sorted = FavouriteHelper.sortFavorites([...shown, ...products], codes);
      yield* run([A.getWishlistProductsSuccess(sorted), tell(callback)]);
    } catch (error) {
      yield* run([A.getWishlistProductsFailure((error as Error).message)]);
    }
  }),
);
