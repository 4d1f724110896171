import { useCallback, useEffect, useRef } from 'react';
import { useOnFocus } from '#/components/hooks/useOnFocus';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { BasketLines } from '#/features/cart/BasketLines';
import { basketAtRest } from '#/features/cart/basketAtRest';
import { CartSelector } from '#/features/cart/CartSelector';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import { basketEvents } from './basketEvents';
import { useBasketStore } from './useBasketStore';
import type { BasketTracking } from './useBasketTracking';

/** Fetches the basket whenever the shopper comes to it, and reports the visit. */
export function useBasketLoading(tracking: BasketTracking) {
  const store = useBasketStore();
  const isViewUntold = useRef(true);
  const isSkipping = useRef(false);

  const { run: load } = useSingleRun(async () => {
    // A fetch that is under way was asked for elsewhere, and may bring less than this screen shows.
    await basketAtRest(store);
    const isNew = !CartSelector.getCart(store.getState());
    await BasketLines.reload(store);
    const basket = CartSelector.getBasketData(store.getState());
    if (isNew || !basket || !isViewUntold.current) return;
    isViewUntold.current = false;
    store.dispatch(AnalyticsActions.trackBasketViewed(basket));
  });

  useEffect(() => tracking.send(basketEvents.opened()), [tracking]);
  useOnFocus(() => {
    store.dispatch(RecommendationActions.getCartCallToAction());
    if (!isSkipping.current) {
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
