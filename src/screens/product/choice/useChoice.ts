import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useVariantChoice } from '#/components/purchase/useVariantChoice';
import { ProductSelector } from '#/features/product/ProductSelector';
import type { Variant } from '#/models/Variant';
import { productEvents } from '../tracking/productEvents';
import { useTrack } from '../tracking/useTrack';

/** Colour, size and quantity. When the page loads its product anew, all three begin anew. */
export function useChoice(productName: string) {
  const track = useTrack();
  const variants = useVariantChoice();
  const opening = useSelector(ProductSelector.getOpening);
  const [counted, setCounted] = useState({ opening, quantity: 1 });
  const quantity = counted.opening === opening ? counted.quantity : 1;
  const setQuantity = (next: number) => setCounted({ opening, quantity: next });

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
