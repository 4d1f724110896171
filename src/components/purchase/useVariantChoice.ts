import { useState } from 'react';
import { useStore } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { ask } from '#/features/ask';
import { applyOffer } from '#/features/product/applyOffer';
import type { PricePromotion } from '#/features/product/models/PricePromotion';
import type { WithSharedProduct } from '#/features/product/ownProductStore';
import { ProductActions } from '#/features/product/ProductActions';
import { ProductSelector } from '#/features/product/ProductSelector';
import { ProductService } from '#/features/product/ProductService';
import type { Variant } from '#/models/Variant';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { useNewest } from '../hooks/useNewest';

/**
 * Choosing a colour or a size of the product in the store. Price, points and promotions follow the choice, and it
 * counts once they have come. A request that fails leaves the last choice, and says so on the product's own screen,
 * in a dialog: a toast would lie under the sheets.
 */
export function useVariantChoice() {
  const { dispatch, getState } = useStore<WithSharedProduct>();
  const [isBusy, setBusy] = useState(false);
  const newest = useNewest();
  const navigation = useAppNavigation();

  function show(offer: PricePromotion) {
    const product = ProductSelector.getProductData(getState());
    const variant = ProductSelector.getSelectedVariant(getState());
    if (!product || !variant) return;
    dispatch(ProductActions.getProductDetailSuccess(applyOffer(product, offer), applyOffer(variant, offer)));
  }

  async function price(code: string, isCurrent: () => boolean): Promise<boolean> {
    const offer = code && (await ProductService.getPricePromotionData(code).catch(() => undefined));
    if (!offer || !isCurrent()) return false;
    show(offer);
    dispatch(ProductActions.updateSize(code));
    return true;
  }

  async function whileBusy(choose: (isCurrent: () => boolean) => Promise<boolean>): Promise<boolean> {
    const isNewest = newest.begin();
    const opening = ProductSelector.getOpening(getState());
    // The page may have loaded its product anew since.
    const isCurrent = () => isNewest() && opening === ProductSelector.getOpening(getState());
    setBusy(true);
    const isChosen = await choose(isCurrent).catch(() => false);
    if (isNewest()) setBusy(false);
    return isChosen;
  }

  function refuse(isCurrent: () => boolean): false {
    if (isCurrent() && navigation.isFocused()) AlertHelper.inform('');
    return false;
  }

  return {
    isBusy,
    /** These two give whether the choice was priced. */
    chooseSize: ({ code }: Variant) =>
      whileBusy(async (isCurrent) => (await price(code, isCurrent)) || refuse(isCurrent)),
    /** No size has a colour's code, so none is chosen afterwards. */
    chooseColour: ({ code }: Variant) =>
      whileBusy(async (isCurrent) => {
        const isLoaded = await ask<boolean>(dispatch, (told) =>
          ProductActions.getVariantDetails({
            productCode: code,
            onCallback: () => told(true),
            onFailure: () => told(false),
          }),
        );
        if (isLoaded) return price(code, isCurrent);
        // Dropped for another product's sake, it has not failed.
        return isLoaded === false && refuse(isCurrent);
      }),
  };
}
