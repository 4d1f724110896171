import type { Store } from 'redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import type { WithCart } from '#/components/purchase/addToBasket';
import { ask } from '#/features/ask';
import { CartActions } from '#/features/cart/CartActions';
import type { ProductsData } from '#/features/cart/CartRequests';
import { CartSelector } from '#/features/cart/CartSelector';
import { sameShopper } from '#/features/sameShopper';
import { I18nService } from '#/i18n/I18nService';
import { ConceptUtils } from '#/theme/ConceptUtils';

/** Puts the pieces of a set into the basket, or tells the shopper why not, but nobody else. Gives whether they are in. */
export async function addSet(
  { dispatch, getState }: Store<WithCart>,
  productsData: ProductsData,
): Promise<boolean> {
  const isHere = sameShopper();
  const refusal = await ask<string | Error | undefined>(dispatch, (callback) =>
    CartActions.addProductsToCart({
      ...CartSelector.getCartIds(getState()),
      productsData,
      isProductReference: true,
      // The basket's screen fetches it.
      triggerCartCall: false,
      callback,
    }),
  ).then(
    (failure) => failure && (failure === 'noStock' ? 'checkOut:productOutOfStockError' : 'checkOut:oops'),
    () => 'checkOut:productAddToCartError' as const,
  );
  if (refusal && isHere())
    AlertHelper.error({ title: ConceptUtils.getLocalizedConceptName(), message: I18nService.t(refusal) });
  return !refusal;
}
