/*
 * Gives the basket one object that dispatches its events and tells whether the shopper is signed
 * in, and whether that happened here. The flag lives in the memo's closure, so setting it causes
 * no render.
 */
import { useMemo } from 'react';
import type { Action } from 'redux';
import { UserSelector } from '#/features/user/UserSelector';
import type { Shopper } from './basketEvents';
import { useBasketStore } from './useBasketStore';

export type BasketTracking = ReturnType<typeof useBasketTracking>;

/** Sends `basketEvents`, and knows what they tell of the shopper. It keeps its identity. */
export function useBasketTracking() {
  const store = useBasketStore();
  return useMemo(() => {
    let isLoggedInFromCart = false;
    const shopper = (): Shopper => {
      const isUserLoggedIn = UserSelector.isUserLoggedIn(store.getState());
      // Once a signed-out state is seen, the flag drops and a later sign-in elsewhere does not
      // raise it. The sign-in must therefore be in the store before this is read.
      isLoggedInFromCart &&= isUserLoggedIn;
      return { isUserLoggedIn, isLoggedInFromCart };
    };
    return {
      shopper,
      signedInHere(): void {
        isLoggedInFromCart = true;
      },
      send(actions: readonly Action[]): void {
        for (const action of actions) store.dispatch(action);
      },
    };
  }, [store]);
}
