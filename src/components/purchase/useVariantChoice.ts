import { useRef, useState } from 'react';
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

/**
 * Choosing a colour or a size of the product in the store. Price, points and promotions follow the choice, and it
 * counts once they have come. A request that fails leaves the last choice, and says so in a dialog: a toast would
 * lie under the sheets.
 */
export function useVariantChoice() {
  const { dispatch, getState } = useStore<WithSharedProduct>();
  const [isBusy, setBusy] = useState(false);
  const newest = useRef(0);

  /** Gives the test of whether this is still the newest choice, and of the product that it was made for. */
  function beginChoice(): () => boolean {
    const turn = ++newest.current;
    const opening = ProductSelector.getOpening(getState());
    return () => turn === newest.current && opening === ProductSelector.getOpening(getState());
  }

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
    const isCurrent = beginChoice();
    const turn = newest.current;
    setBusy(true);
    const isChosen = await choose(isCurrent).catch(() => false);
    if (turn === newest.current) setBusy(false);
    return isChosen;
  }

  function refuse(isCurrent: () => boolean): false {
    if (isCurrent()) AlertHelper.inform('');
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
        return isLoaded ? price(code, isCurrent) : refuse(isCurrent);
      }),
  };
}
