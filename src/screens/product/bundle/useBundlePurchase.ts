/*
 * Holds whether the bundle is open and sends its rows to the cart. An add goes from the rows
 * through BundleRules.lines to the cart action, then either reports a failure over the open bundle
 * or closes it and shows the filled basket. The caller keeps this hook outside the modal, which is
 * why closing does not end an add.
 */
import { useStore } from 'react-redux';
import { useSheet } from '#/components/hooks/useSheet';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import type { WithCart } from '#/components/purchase/addToBasket';
import { ask } from '#/features/ask';
import { CartActions } from '#/features/cart/CartActions';
import { CartFailures } from '#/features/cart/CartFailures';
import { CartSelector } from '#/features/cart/CartSelector';
import { sameShopper } from '#/features/sameShopper';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { showFilledBasket } from '../purchase/showFilledBasket';
import { productEvents } from '../tracking/productEvents';
import { useTrack } from '../tracking/useTrack';
import type { BundleRow } from './BundleRules';
import { BundleRules } from './BundleRules';
import { showBundleError } from './showBundleError';

/** Opens and closes the bundle, and puts it into the basket. An add that is under way outlasts a closing. */
export function useBundlePurchase(regionCode: string) {
  const store = useStore<WithCart>();
  const navigation = useAppNavigation();
  const track = useTrack();
  const modal = useSheet();

  const addition = useSingleRun(async (rows: readonly BundleRow[]) => {
    // A press that arrives after the closing is dropped before anything is tracked or sent.
    if (!modal.isOpen) return;
    track(productEvents.bundleAdded());
    // Taken before the request, so that the check afterwards compares with the shopper who
    // pressed.
    const isHere = sameShopper();
    // A rejection is turned into a value, so both ways of failing end in the same check below. The
    // cart ids are read from the store at this moment, not from an earlier render.
    const failure = await ask<unknown>(store.dispatch, (callback) =>
      CartActions.addProductsToCart({
        ...CartSelector.getCartIds(store.getState()),
        productsData: { regionCode, addToCartProductData: BundleRules.lines(rows) },
        isProductReference: false,
        // The basket's screen fetches it.
        triggerCartCall: false,
        callback,
      }),
    ).catch((error: unknown) => error);
    // If the shopper has changed meanwhile, neither a message nor the basket is shown.
    if (!isHere()) return;
    if (failure) {
      return showBundleError(
        CartFailures.isNotToBeHad(failure)
          ? 'checkOut:productOutOfStockError'
          : 'checkOut:productAddToCartError',
      );
    }
    // On failure this is not reached, so the bundle stays open with its choices for another try.
    modal.close();
    showFilledBasket(store, navigation);
  });

  return { ...modal, add: addition.run, isAdding: addition.isBusy };
}

export type BundlePurchase = ReturnType<typeof useBundlePurchase>;
