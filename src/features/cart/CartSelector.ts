import type { ModelClass } from '#/utils/model';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { modelSelector, selectModel } from '../modelSelector';
import { BillingDetails } from '../payment/models/BillingDetails';
import { InstallmentData } from '../payment/models/InstallmentData';
import { InstallmentPlan } from '../payment/models/InstallmentPlan';
import { ClickAndCollectCustomerData } from '../shipping/models/ClickAndCollectCustomerData';
import { ShippingDetails } from '../shipping/models/ShippingDetails';
import type { CartState } from './CartState';
import { BuyNow } from './models/BuyNow';
import { Cart } from './models/Cart';
import { CharityDonation } from './models/CharityDonation';
import { DeliveryEstimate } from './models/DeliveryEstimate';

interface WithCart {
  readonly cart: CartState;
}

const loading = (key: keyof CartState['loaders']) => (state: WithCart) => state.cart.loaders[key];
const error = (key: keyof CartState['error']) => (state: WithCart) => state.cart.error[key];

const getCart = selectModel(Cart, ({ cart }: WithCart) => cart.cart);
const getBillingDetails = selectModel(BillingDetails, ({ cart }: WithCart) => cart.billing);

const selectShipping = (type: ModelClass<ShippingDetails | BuyNow>) =>
  selectModel(type, ({ cart }: WithCart) => cart.shipping);
const basketShipping = selectShipping(ShippingDetails);
const buyNowShipping = selectShipping(BuyNow);
/** The stored record does not tell its kind: the way by which checkout began does. */
const shippingSelector = (isFromBasket = false) => (isFromBasket ? basketShipping : buyNowShipping);

function shippingPage(state: WithCart, isFromBasket?: boolean): ShippingDetails | undefined {
  const shipping = shippingSelector(isFromBasket)(state);
  return shipping instanceof BuyNow ? shipping.tvgBillingPageData : shipping;
}

const fromInstalments = <T>(read: (offer: InstallmentData | undefined) => T) =>
  modelSelector(
    ({ cart }: WithCart) => cart.billing?.installmentData,
    (offer) => read(offer ? ObjectMapper.deserialize(InstallmentData, offer) : undefined),
  );

/** Reads the `cart` slice. Screens take the models through `useModel`. */
export const CartSelector = {
  getCart,
  getCartDetails: getCart,
  /** For an addition, which makes a basket first where these are empty. */
  getCartIds(state: WithCart) {
    const cart = getCart(state);
    return { cartId: cart?.code ?? '', guid: cart?.guid ?? '' };
  },
  getBasketData: selectModel(Cart, ({ cart }: WithCart) => cart.basketItems),
  /** How much lies in the basket. */
  getUnitCount: ({ cart }: WithCart) => (cart.basketItems?.totalUnitCount as number | undefined) ?? 0,
  getCartLoading: loading('basketItems'),
  getCartError: error('basketItems'),
  getCreateCartLoading: loading('cart'),

  /** What a screen hands to `useModel` in place of `getShippingDetails`. */
  shippingSelector,
  getShippingDetails: (state: WithCart, isFromBasket?: boolean) => shippingSelector(isFromBasket)(state),
  getClickAndCollectCustomerData: (state: WithCart, isFromBasket?: boolean) =>
    shippingPage(state, isFromBasket)?.clickCollectCustomerData ?? new ClickAndCollectCustomerData(),
  getIsWalletRedeemEligible: (state: WithCart, isFromBasket?: boolean) =>
    shippingPage(state, isFromBasket)?.isWalletRedeemEligible ?? false,
  getDeliveryEstimate: selectModel(DeliveryEstimate, ({ cart }: WithCart) => cart.deliveryEstimate),
  getShippingLoading: loading('shipping'),
  getShippingErrorMessage: error('shipping'),
  getSlotsLoading: loading('vprtGetSlots'),

  getBillingDetails,
  getBillingLoading: loading('billing'),
  getBillingErrorMessage: error('billing'),
  getEMIInstallmentBankList: fromInstalments((offer) => offer?.emiBankDetails.emiPartnerBankList ?? []),
  /** The bank's plans, with paying in full as the first. */
  getEMIInstallmentDetails: fromInstalments((offer) => {
    const details = offer?.installmentDetails;
    if (details?.fullPaymentAmountFormatted)
      details.plans = [new InstallmentPlan(details.fullPaymentAmountFormatted), ...details.plans];
    return details;
  }),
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
