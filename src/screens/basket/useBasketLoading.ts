import { useCallback, useEffect, useRef } from 'react';
import { useOnFocus } from '#/components/hooks/useOnFocus';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { BasketLines } from '#/features/cart/BasketLines';
import { basketAtRest } from '#/features/cart/basketAtRest';
import { CartSelector } from '#/features/cart/CartSelector';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { basketEvents } from './basketEvents';
import { useBasketStore } from './useBasketStore';
import type { BasketTracking } from './useBasketTracking';

/**
 * Fetches the basket whenever the shopper comes to it, and reports the visit. `isShort` says that the last answer, which
 * was perhaps asked for elsewhere, left out the lines.
 */
export function useBasketLoading(tracking: BasketTracking, isShort: boolean) {
  const store = useBasketStore();
  const navigation = useAppNavigation();
  const isViewUntold = useRef(true);
  const isSkipping = useRef(false);

  const { run: load, isBusy } = useSingleRun(async () => {
    // A fetch that is under way was asked for elsewhere, and may bring less than this screen shows.
    await basketAtRest(store);
    const isNew = !CartSelector.getCart(store.getState());
    await BasketLines.reload(store);
    const basket = CartSelector.getBasketData(store.getState());
    if (isNew || !basket || !isViewUntold.current) return;
    isViewUntold.current = false;
    store.dispatch(AnalyticsActions.trackBasketViewed(basket));
  });

  // Once: the next answer may leave them out, too. After a failure the shopper tries again.
  const hasAskedForLines = useRef(false);
  useEffect(() => {
    if (!isShort) hasAskedForLines.current = false;
    else if (isBusy || hasAskedForLines.current || !navigation.isFocused()) return;
    else if (!CartSelector.getCartError(store.getState())) {
      hasAskedForLines.current = true;
      load();
    }
  }, [isShort, isBusy, load, navigation, store]);

  useEffect(() => tracking.send(basketEvents.opened()), [tracking]);
  useOnFocus(() => {
    store.dispatch(RecommendationActions.getCartCallToAction());
    if (!isSkipping.current || isShort) {
      isViewUntold.current = true;
      load();
    }
    isSkipping.current = false;
    tracking.send(basketEvents.shown(tracking.shopper()));
  });

  /** For a return from a page that cannot have changed the basket. */
  const skipNextLoad = useCallback(() => {
    isSkipping.current = true;
  }, []);
  return { load, skipNextLoad };
}
