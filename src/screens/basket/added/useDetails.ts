import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { BasketLines } from '#/features/cart/BasketLines';
import { basketAtRest } from '#/features/cart/basketAtRest';
import { CartSelector } from '#/features/cart/CartSelector';
import { useModel } from '#/features/modelSelector';
import { PreCheckoutActions as A } from '#/features/preCheckout/PreCheckoutActions';
import { PreCheckoutBasketDetailsSelector as Selector } from '#/features/preCheckout/PreCheckoutBasketDetailsSelector';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import { I18nService } from '#/i18n/I18nService';
import type { PreCheckoutParams } from './PreCheckoutParams';
import { type ShopState, usePreCheckoutStore } from './usePreCheckoutStore';

/** What the backend tells of the basket and of what goes with the product. */
export function useDetails(params: Partial<PreCheckoutParams>) {
  const { productId = '', baseProduct = '', code = '' } = params;
  const store = usePreCheckoutStore();
  const stored = useModel(Selector.getPreCheckoutBasketDetails, productId);
  // The record may hold the subtotal of an earlier visit, or of the customer before.
  const [earlier] = useState(stored);
  const isLoading = useSelector((state: ShopState) =>
    Selector.getPreCheckoutBasketDetailsLoading(state, productId),
  );
  const error = useSelector((state: ShopState) =>
    Selector.getPreCheckoutBasketDetailsErrorMessage(state, productId),
  );
  // An experiment spares the call. The collection's own page would be blank without it.
  const flag = useSelector(RecommendationSelector.getPrebasketCalculationFlag);
  const [isSpared] = useState(!!flag && !params.isCompleteTheCollection);

  const { run: load, isBusy } = useSingleRun(async () => {
    const heldCart = () => CartSelector.getCart(store.getState());
    if (!heldCart()) await basketAtRest(store);
    if (!heldCart()) await BasketLines.reload(store);
    const cart = heldCart();
    const request = isSpared
      ? A.getPreCheckoutBasketDetailDataWithoutApiCall
      : A.getPreCheckoutBasketDetailData;
    store.dispatch(
      cart
        ? request({ baseProduct, addedProduct: code, cartId: cart.code, guid: cart.guid }, productId)
        : A.getPreCheckoutBasketDetailFailure(I18nService.t('common:genericError'), productId),
    );
  });
  useEffect(() => void load(), [load]);

  return {
    details: stored === earlier ? undefined : stored,
    isLoading: isLoading || isBusy,
    error: isSpared ? '' : error,
    load,
  };
}
