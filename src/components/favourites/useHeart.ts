import { useMemo } from 'react';
import { useSelector, useStore } from 'react-redux';
import { LoginOriginSource } from '#/api/LoginOriginSource';
import type { TrackedProduct } from '#/events/CommercePayloads';
import { FavouriteActions } from '#/features/favourite/FavouriteActions';
import { FavouriteSelector } from '#/features/favourite/FavouriteSelector';
import { UserSelector } from '#/features/user/UserSelector';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { useStableCallback } from '../hooks/useStableCallback';

type State = Parameters<typeof FavouriteSelector.isFavourite>[0] &
  Parameters<typeof UserSelector.isUserLoggedIn>[0];

/**
 * One product's heart; what it gives is a tile's `favouriteOptions`. Call it in the tile, not in the list:
 * then a tap redraws no other. `onTap` is for a screen's own tracking, and runs for guests too.
 */
export function useHeart(productId: string, product?: TrackedProduct, onTap?: () => void) {
  const store = useStore<State>();
  const navigation = useAppNavigation();
  const isFavourite = useSelector((state: State) => FavouriteSelector.isFavourite(state, productId));

  const toggleLike = useStableCallback(() => {
    onTap?.();
    const add = () => store.dispatch(FavouriteActions.addProductToFavourite({ productId, product }));
    if (!UserSelector.isUserLoggedIn(store.getState()))
      navigation.navigate(RouteNames.signIn, {
        showFavourites: true,
        loginOriginSource: LoginOriginSource.FAVOURITES,
        addProductToFavourite: add,
      });
    else if (isFavourite) store.dispatch(FavouriteActions.removeProductFromFavourite({ productId, product }));
    else add();
  });

  return useMemo(() => ({ isFavourite, toggleLike, productId }), [isFavourite, toggleLike, productId]);
}
