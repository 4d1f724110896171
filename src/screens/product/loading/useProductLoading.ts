import { useCallback, useEffect, useEffectEvent, useId, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useIsInFront } from '#/components/hooks/useIsInFront';
import { ownProductStore, type WithSharedProduct } from '#/features/product/ownProductStore';
import { ProductActions } from '#/features/product/ProductActions';
import { ProductSelector } from '#/features/product/ProductSelector';
import type { ProductParams } from '#/links/ProductParams';
import { useAppNavigation } from '#/navigation/AppNavigation';

/** Call it before covering the page. The product view is then tracked as coming from `screenName`. */
export type ReloadOnReturn = (screenName?: string) => void;

const isWaiting = (state: WithSharedProduct): boolean =>
  ProductSelector.getProductLoading(state) ||
  ProductSelector.getVariantLoading(state) ||
  ProductSelector.getSviLoading(state);

/**
 * All product pages share one slice. The page in front asks for its product whenever the slice is not its own:
 * when it opens, and when the shopper comes back from whatever has loaded another, by button or by gesture. It comes
 * back in the chosen colour and size, and the quantity lasts as long as the page.
 */
export function useProductLoading({ code = '', fromScreen = '' }: Partial<ProductParams>) {
  const navigation = useAppNavigation();
  const shared = useStore<WithSharedProduct>();
  const owner = useId();
  const [store] = useState(() => ownProductStore(shared, owner));
  const owns = (state: WithSharedProduct) => ProductSelector.getOpening(state)?.owner === owner;

  const [quantity, setQuantity] = useState(1);
  /** The size on show is in the basket: the next one has to be chosen. */
  const isSizeSold = useRef(false);

  const load = (screenName: string) => {
    const onShow = ProductSelector.getCodesOnShow(store.getState());
    const colour = onShow.code ?? code;
    const size = isSizeSold.current ? undefined : onShow.size;
    shared.dispatch(
      ProductActions.getProductDetailData({
        code: colour,
        size,
        screenName,
        owner,
        onCallback() {
          isSizeSold.current = false;
          // A size that is gone takes its quantity along.
          if (size && !ProductSelector.getCodesOnShow(store.getState()).size) setQuantity(1);
        },
      }),
    );
    shared.dispatch(ProductActions.getModularLookProductsForPDP(colour));
  };

  const due = useRef<string>(undefined);
  const reloadOnReturn: ReloadOnReturn = useCallback(
    (screenName = fromScreen) => {
      due.current = screenName;
    },
    [fromScreen],
  );
  const beginAnewOnReturn = useCallback(() => {
    isSizeSold.current = true;
    setQuantity(1);
    reloadOnReturn();
  }, [reloadOnReturn]);

  const isInFront = useIsInFront();
  const isOwner = useSelector(owns);
  const loadInFront = useEffectEvent(() => {
    // The navigator knows of a move before the page is drawn for it.
    if (!navigation.isFocused()) return;
    load(due.current ?? fromScreen);
    due.current = undefined;
  });
  useEffect(() => {
    if (isInFront && (!isOwner || due.current !== undefined)) loadInFront();
  }, [isInFront, isOwner]);

  const error = useSelector(ProductSelector.getProductError);
  const isSliceWaiting = useSelector(isWaiting);
  return {
    store,
    error: isOwner ? error : '',
    isBusy: isOwner ? isSliceWaiting : isInFront,
    retry: () => load(fromScreen),
    reloadOnReturn,
    beginAnewOnReturn,
    quantity,
    setQuantity,
  };
}
