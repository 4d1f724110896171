import { useEffect, useEffectEvent, useRef } from 'react';
import { AlertHelper } from '#/alerts/AlertHelper';
import { LoginOriginSource } from '#/api/LoginOriginSource';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { ask } from '#/features/ask';
import { BasketLines } from '#/features/cart/BasketLines';
import { basketAtRest } from '#/features/cart/basketAtRest';
import { CartActions } from '#/features/cart/CartActions';
import type { ShippingOutcome } from '#/features/cart/CartRequests';
import { CartSelector } from '#/features/cart/CartSelector';
import { CartUtils } from '#/features/cart/CartUtils';
import { errorsForBasket } from '#/features/cart/errorsForBasket';
import type { Cart } from '#/features/cart/models/Cart';
import { sameShopper } from '#/features/sameShopper';
import { I18nService } from '#/i18n/I18nService';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import type { BasketParams } from '../BasketParams';
import { basketEvents } from '../basketEvents';
import { tellFailure } from '../tellFailure';
import { useBasketStore } from '../useBasketStore';
import type { BasketTracking } from '../useBasketTracking';
import { holdsMore } from './holdsMore';

interface Basket {
  readonly tracking: BasketTracking;
  readonly params: BasketParams;
  /** Also its lines: a link waits for them, as a sign-in may change them. */
  readonly isLoaded: boolean;
  readonly load: () => void;
  /** Sends the removals that could still be undone. */
  readonly endWaits: () => Promise<void>;
}

/** The way on to shipping, by the button or by a link, and through sign-in for a guest. */
export function useCheckout({ tracking, params, isLoaded, load, endWaits }: Basket) {
  const store = useBasketStore();
  const navigation = useAppNavigation<BasketParams>();

  const isUnmerged = () =>
    CartUtils.isMergeCart(
      tracking.shopper().isUserLoggedIn,
      CartSelector.getCart(store.getState())?.guid ?? '',
    );

  const shownBasket = () => CartSelector.getBasketData(store.getState());
  const isBroken = async () => !!CartSelector.getCartError(store.getState()) || (await isUnmerged());

  /** The basket with the guest's goods. One that could not be made, merged or fetched gets one more try. */
  async function wholeBasket(): Promise<Cart | undefined> {
    // A short answer may have named no lines.
    if (!shownBasket()?.hasEntries || (await isBroken())) {
      await BasketLines.reload(store);
      await basketAtRest(store);
    }
    return (await isBroken()) ? undefined : shownBasket();
  }

  /** The basket from before a sign-in, until the shopper has seen what that has made of it. */
  const lastSeen = useRef<Promise<Cart | undefined>>(undefined);

  /** `brought` is the basket that the shopper saw before signing in. */
  const shipping = useSingleRun(async (brought?: Promise<Cart | undefined>) => {
    // Checkout begins with the basket that the shopper sees: merged, and without what was just removed.
    const isHere = sameShopper();
    // A merged basket that is there at the press has been on the screen.
    if (brought || !(await isBroken())) lastSeen.current = brought;
    await endWaits();
    await basketAtRest(store);
    if (!isHere()) return;
    const cart = await wholeBasket();
    if (!cart) return tellFailure();
    const held = cart.cartEntries.map(({ productCode }) => productCode);
    const { current } = lastSeen;
    lastSeen.current = undefined;
    const seen = await current;
    // Gifts may go when other goods come.
    if (seen?.cartEntries.some((entry) => entry.updateable && !held.includes(entry.productCode)))
      return tellFailure(I18nService.t('checkOut:guestBasketLost'));
    if (seen && tracking.shopper().isUserLoggedIn && holdsMore(cart, seen))
      return tellFailure(I18nService.t('checkOut:accountHadProducts'));
    if (held.length === 0) return;
    store.dispatch(CartActions.beginCheckout());
    const outcome = await ask<ShippingOutcome>(store.dispatch, (onCallback) =>
      CartActions.getShippingDetails({ cartId: cart.code, guid: cart.guid, cart, onCallback }),
    );
    if (!outcome) return;
    if (!outcome.status) {
      tellFailure(outcome.message, outcome.products);
      // There may be fewer pieces than the basket offers.
      if (outcome.products?.length || outcome.message === errorsForBasket.outOfStock) load();
    } else if (CartSelector.getShippingDetails(store.getState(), true)?.cart?.hasEntries === false) {
      load(); // emptied elsewhere
    } else if (navigation.isFocused()) {
      const { isLoggedInFromCart } = tracking.shopper();
      navigation.open(routeInStack(navigation.stackId, RouteNames.shipping), {
        isFromBasket: true,
        isLoggedInFromCart,
      });
    }
  });

  function proceed(link?: BasketParams): void {
    const shopper = tracking.shopper();
    tracking.send(basketEvents.proceeded(shopper));
    if (!shopper.isUserLoggedIn) {
      const seen = endWaits().then(() => {
        const basket = shownBasket();
        // Who follows a link with an empty basket has come for the account's.
        return link && !basket?.hasEntries ? undefined : basket;
      });
      navigation.navigate(RouteNames.signIn, {
        onCallback(isDone, message) {
          if (!isDone) return tellFailure(message);
          tracking.signedInHere();
          shipping.run(seen);
        },
        showCheckoutAsGuest: true,
        fromBasket: true,
        loginOriginSource: LoginOriginSource.BASKET,
      });
    } else if (!link || link.cartId === CartSelector.getCart(store.getState())?.code) shipping.run();
  }

  const followLink = useEffectEvent(() => {
    navigation.setParams({ from: '', cartId: '' });
    if (params.from === 'deepLink') proceed(params);
    else load();
  });
  useEffect(() => {
    if (params.from && isLoaded) followLink();
  }, [params.from, isLoaded]);

  return {
    proceed(): void {
      AlertHelper.beginAnew();
      proceed();
    },
    isBusy: shipping.isBusy,
  };
}
