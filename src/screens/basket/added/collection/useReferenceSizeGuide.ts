import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useIsInFront } from '#/components/hooks/useIsInFront';
import { useModel } from '#/features/modelSelector';
import { PreCheckoutActions } from '#/features/preCheckout/PreCheckoutActions';
import { PreCheckoutBasketDetailsSelector as Selector } from '#/features/preCheckout/PreCheckoutBasketDetailsSelector';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { type ShopState, usePreCheckoutStore } from '../usePreCheckoutStore';

/** A product's size guide: a screen of its own on iOS, and on Android a box, which shows `html`. */
export function useReferenceSizeGuide(productId: string) {
  const store = usePreCheckoutStore();
  const navigation = useAppNavigation();
  const [isWanted, setWanted] = useState(false);
  const isInFront = useIsInFront(isWanted);
  const guide = useModel(Selector.getSizeGuide, productId);
  const isLoading = useSelector((state: ShopState) => Selector.getSizeGuideLoading(state, productId));
  const error = useSelector((state: ShopState) => Selector.getSizeGuideError(state, productId));

  function openScreen(): void {
    const html = Selector.getSizeGuide(store.getState(), productId)?.sizeGuideText;
    if (html && navigation.isFocused())
      navigation.navigate(routeInStack(navigation.stackId, RouteNames.htmlWebView), { html });
  }

  return {
    // Until its own has come, the stored guide is another product's.
    html: isInFront && isWanted && !isLoading && !error ? guide?.sizeGuideText : undefined,
    isLoading,
    open(sizeGuideCode: string): void {
      store.dispatch(PreCheckoutActions.getSizeGuide({ sizeGuideCode, onCallback: openScreen }, productId));
      setWanted(PlatformUtils.isAndroid());
    },
    close: () => setWanted(false),
  };
}
