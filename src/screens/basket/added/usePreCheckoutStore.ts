import { useStore } from 'react-redux';
import type { WithCart } from '#/components/purchase/addToBasket';
import type { PreCheckoutState } from '#/features/preCheckout/PreCheckoutState';

export type ShopState = WithCart & { readonly preCheckoutDetails: PreCheckoutState };

export const usePreCheckoutStore = () => useStore<ShopState>();
