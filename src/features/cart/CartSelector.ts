import { ObjectMapper } from '#/utils/ObjectMapper';
import { modelSelector } from '../modelSelector';
import type { CartState } from './CartState';
import { CharityDonation } from './models/CharityDonation';

interface WithCart {
  readonly cart: CartState;
}

const loading = (key: keyof CartState['loaders']) => (state: WithCart) => state.cart.loaders[key];
const error = (key: keyof CartState['error']) => (state: WithCart) => state.cart.error[key];

/** Reads the `cart` slice. Screens take the models through `useModel`. */
export const CartSelector = {
  /** How much lies in the basket. */
  getUnitCount: ({ cart }: WithCart) => (cart.basketItems?.totalUnitCount as number | undefined) ?? 0,
  getCartLoading: loading('basketItems'),
  getCartError: error('basketItems'),
  getCreateCartLoading: loading('cart'),

  getShippingLoading: loading('shipping'),
  getShippingErrorMessage: error('shipping'),
  getSlotsLoading: loading('vprtGetSlots'),

  getBillingLoading: loading('billing'),
  getBillingErrorMessage: error('billing'),
  getEmiBankIssuerCode({ cart }: WithCart): string {
    const instalments = cart.billing?.installmentData as { readonly issuerCode?: string } | undefined;
    return instalments?.issuerCode ?? '';
  },

  getApplyVoucherLoading: loading('voucher'),
  getDeleteVoucherLoading: loading('deleteVoucher'),
  getGiftCardLoading: loading('giftCard'),

  /** None where donations are not offered: the answer then names no amounts. */
  getCharityDonationDetails: modelSelector(
    ({ cart }: WithCart) => cart.charityDonationDetails,
    (partner) => (partner?.prices ? ObjectMapper.deserialize(CharityDonation, partner) : undefined),
  ),
  getCharityDonationLoading: loading('charityDonation'),
};
