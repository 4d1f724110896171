import { useEffect, useEffectEvent, useId, useState } from 'react';
import { Provider, useStore } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { ask } from '#/features/ask';
import { useModel } from '#/features/modelSelector';
import { ownProductStore, type WithSharedProduct } from '#/features/product/ownProductStore';
import { ProductActions } from '#/features/product/ProductActions';
import { ProductSelector } from '#/features/product/ProductSelector';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { useIsInFront } from '../../hooks/useIsInFront';
import { BottomSheet } from '../../organisms/BottomSheet';
import { SpinnerOverlay } from '../../organisms/SpinnerOverlay';
import { SheetContent } from './SheetContent';
import type { LoadedSheetProps, SheetProps } from './SheetProps';
import { useSheetPurchase } from './useSheetPurchase';

/**
 * Puts a product into the basket without its page: asks only for what must be chosen, and adds at once where
 * nothing must. Until then it covers its parent with a spinner. Screens show it through `useAddToBasketSheet`.
 */
export function AddToBasketModalPLP(props: SheetProps) {
  const shared = useStore<WithSharedProduct>();
  const owner = useId();
  const [store] = useState(() => ownProductStore(shared, owner));
  const [isLoaded, setLoaded] = useState(false);

  const load = useEffectEvent(async () => {
    const failure = await ask<string>(shared.dispatch, (told) =>
      ProductActions.getProductDetailData({
        code: props.codesOnShow?.code ?? props.productId,
        size: props.codesOnShow?.size,
        screenName: 'ATC',
        owner,
        onCallback: () => told(''),
        onFailure: told,
      }),
    ).catch(() => undefined);
    if (failure === '') {
      if (ProductSelector.getProductData(store.getState())?.purchasable) setLoaded(true);
      else props.onSoldInPieces();
      return;
    }
    if (failure) AlertHelper.error({ message: failure });
    props.onCloseModal();
  });
  useEffect(() => void load(), []);

  if (!isLoaded) return <SpinnerOverlay visible />;
  return (
    // From here down, the store's product is always the sheet's own.
    <Provider store={store}>
      <WithProduct {...props} />
    </Provider>
  );
}

function WithProduct(props: SheetProps) {
  const product = useModel(ProductSelector.getProductData);
  const variant = useModel(ProductSelector.getSelectedVariant);
  return product && variant && <LoadedSheet {...props} product={product} variant={variant} />;
}

function LoadedSheet(props: LoadedSheetProps) {
  const purchase = useSheetPurchase(props);
  const isInFront = useIsInFront();
  // Nothing is asked over another screen. What leaves no choice is on its way into the basket by now.
  const leave = useEffectEvent(props.onCloseModal);
  useEffect(() => {
    if (!isInFront) leave();
  }, [isInFront]);
  if (!purchase.isAsking) return <SpinnerOverlay visible />;
  return (
    <BottomSheet visible={isInFront} onClose={props.onCloseModal} onBack={FunctionUtils.noop}>
      <SheetContent {...props} purchase={purchase} />
      <SpinnerOverlay visible={purchase.isBusy} />
    </BottomSheet>
  );
}
