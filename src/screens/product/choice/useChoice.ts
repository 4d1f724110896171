/*
 * Joins the variant choice to the quantity reset and the tracking events. The quantity belongs to
 * the caller, which passes it in with its setter.
 */
import { useVariantChoice } from '#/components/purchase/useVariantChoice';
import type { Variant } from '#/models/Variant';
import { productEvents } from '../tracking/productEvents';
import { useTrack } from '../tracking/useTrack';

/** Colour, size and quantity. Another colour or size is counted from one. */
export function useChoice(productName: string, quantity: number, setQuantity: (quantity: number) => void) {
  const track = useTrack();
  const variants = useVariantChoice();

  return {
    quantity,
    isBusy: variants.isBusy,

    async chooseColour(colour: Variant): Promise<void> {
      // A colour resets the quantity and is tracked before the choice is awaited, so both stand
      // even if it fails.
      setQuantity(1);
      track(productEvents.colourChosen(colour.color));
      if (await variants.chooseColour(colour)) track(productEvents.sizeChosen(colour.size));
    },
    async chooseSize(size: Variant): Promise<void> {
      // A size that was not taken leaves the quantity alone and is not tracked.
      if (!(await variants.chooseSize(size))) return;
      setQuantity(1);
      track(productEvents.sizeChosen(size.size));
    },
    updateQuantity(next: number): void {
      // From 2 to 3 the flag is true, from 3 to 2 false.
      track(productEvents.quantityChanged(next > quantity, productName));
      setQuantity(next);
    },
  };
}
