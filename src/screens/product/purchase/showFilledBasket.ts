import type { Store } from 'redux';
import type { WithCart } from '#/components/purchase/addToBasket';
import { tellAdded } from '#/components/purchase/tellAdded';
import { CartActions } from '#/features/cart/CartActions';
import { CartSelector } from '#/features/cart/CartSelector';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';

/** Opens the basket, whose screen fetches what has just gone in. Whoever has left the page stays where they are. */
export function showFilledBasket({ dispatch, getState }: Store<WithCart>, navigation: AppNavigation): void {
  if (navigation.isFocused()) navigation.navigate(RouteNames.basket);
  else {
    dispatch(CartActions.getCart(CartSelector.getCartIds(getState())));
    tellAdded();
  }
}
