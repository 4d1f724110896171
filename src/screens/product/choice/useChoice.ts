import { useState } from 'react';
import { useStore } from 'react-redux';
import { useVariantChoice } from '#/components/purchase/useVariantChoice';
import { applyOffer } from '#/features/product/applyOffer';
import type { PricePromotion } from '#/features/product/models/PricePromotion';
import type { WithSharedProduct } from '#/features/product/ownProductStore';
import { ProductActions } from '#/features/product/ProductActions';
import { ProductSelector } from '#/features/product/ProductSelector';
import type { Variant } from '#/models/Variant';
import { productEvents } from '../tracking/productEvents';
import { useTrack } from '../tracking/useTrack';

/** Colour, size and quantity. The page's price, points and promotions follow the first two. */
export function useChoice(productName: string) {
  const store = useStore<WithSharedProduct>();
  const track = useTrack();
  const [quantity, setQuantity] = useState(1);

  function showOffer(offer: PricePromotion) {
    const product = ProductSelector.getProductData(store.getState());
    const variant = ProductSelector.getSelectedVariant(store.getState());
    if (!product || !variant) return;
    store.dispatch(
      ProductActions.getProductDetailSuccess(applyOffer(product, offer), applyOffer(variant, offer)),
    );
  }
  const variants = useVariantChoice(showOffer);

  return {
    quantity,
    isBusy: variants.isBusy,

    async chooseColour(colour: Variant): Promise<void> {
      setQuantity(1);
      track(productEvents.colourChosen(colour.color));
      if (await variants.chooseColour(colour)) track(productEvents.sizeChosen(colour.size));
    },
    async chooseSize(size: Variant): Promise<void> {
      if (!(await variants.chooseSize(size))) return;
      setQuantity(1);
      track(productEvents.sizeChosen(size.size));
    },
    updateQuantity(next: number): void {
      track(productEvents.quantityChanged(next > quantity, productName));
      setQuantity(next);
    },
  };
}
