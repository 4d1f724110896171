/*
 * Types the Redux store for the basket's hooks: the state is whatever the three selectors'
 * parameters require together, so it follows them when they change.
 */
import { useStore } from 'react-redux';
import type { CartSelector } from '#/features/cart/CartSelector';
import type { LoyaltySelector } from '#/features/loyalty/LoyaltySelector';
import type { UserSelector } from '#/features/user/UserSelector';

export type BasketState = Parameters<typeof CartSelector.getCart>[0] &
  Parameters<typeof UserSelector.isUserLoggedIn>[0] &
  Parameters<typeof LoyaltySelector.payWithLoyaltyLoading>[0];

export const useBasketStore = () => useStore<BasketState>();
