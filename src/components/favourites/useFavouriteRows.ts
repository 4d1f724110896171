import { useMemo, useState } from 'react';
import { useStore } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { ConfigHelper } from '#/config/ConfigHelper';
import { ask } from '#/features/ask';
import { FavouriteActions } from '#/features/favourite/FavouriteActions';
import { PageTypeEvents } from '#/features/recommendations/PageTypeEvents';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import type { SearchProduct } from '#/features/search/models/SearchProduct';
import { I18nService } from '#/i18n/I18nService';
import { NavigationUtils } from '#/links/NavigationUtils';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { ConceptUtils } from '#/theme/ConceptUtils';
import { useSingleRun } from '../hooks/useSingleRun';
import { addToBasket, type WithCart } from '../purchase/addToBasket';

const { t } = I18nService;

/** What a row asks of its list. */
export interface RowHandlers {
  /** `code` is that of the chosen size, or the product's own; `city` is the delivery city's. */
  onAddToBasketPress(product: SearchProduct, code: string, city: string): void;
  onRemovePress(product: SearchProduct): void;
  onImagePress(code: string, name: string): void;
  /** Told when a row begins to wait for a price, and when it ends. */
  pricePromotionLoader(isLoading: boolean): void;
}

/** What happens to a favourite: opened, removed, or moved into the basket. The handlers keep their identity. */
export function useFavouriteRows(isWishlistInCart: boolean) {
  const store = useStore<WithCart>();
  const navigation = useAppNavigation();
  const [pricesAwaited, setPricesAwaited] = useState(0);

  const remove = (product: SearchProduct) =>
    ask<void>(store.dispatch, (done) =>
      FavouriteActions.removeProductFromFavourite({
        productId: product.id,
        product,
        callback: done,
        onFailure: done,
      }),
    );

  // Lasts until the row is gone, or a second tap would add a second piece.
  async function moveToBasket(product: SearchProduct, code: string, city: string): Promise<void> {
    if (isWishlistInCart)
      store.dispatch(
        RecommendationActions.sendABTestEvent({ eventName: PageTypeEvents.WISHLIST_IN_CART_CLICKED }),
      );
    const { refusal } = await addToBasket(store, {
      code,
      quantity: 1,
      regionCode: product.isConceptDelivery && ConfigHelper.isKsa() ? city : undefined,
      getCartFields: isWishlistInCart ? 'FULL' : undefined,
      source: 'WishListInCart',
    });
    if (refusal) return AlertHelper.error({ title: '', message: t('discovery:failedToAddToCart') });
    AlertHelper.success({
      title: ConceptUtils.getLocalizedConceptName(),
      message: t('common:successfullyAddedToBasket'),
    });
    if (isWishlistInCart) store.dispatch(FavouriteActions.setMoveToBasket(product));
    await remove(product);
  }

  const { run: removeOne, isBusy: isRemoving } = useSingleRun(remove);
  const { run: moveOne, isBusy: isMoving } = useSingleRun(moveToBasket);

  const handlers = useMemo(
    (): RowHandlers => ({
      onAddToBasketPress: moveOne,
      onRemovePress: removeOne,
      onImagePress: (code, name) =>
        NavigationUtils.navigateToConceptsPDP({
          code,
          name,
          presentRouteName: RouteNames.favourite,
          navigation,
        }),
      pricePromotionLoader: (isLoading) => setPricesAwaited((count) => count + (isLoading ? 1 : -1)),
    }),
    [moveOne, removeOne, navigation],
  );

  return { handlers, isBusy: isRemoving || isMoving || pricesAwaited > 0 };
}
