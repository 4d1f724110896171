import { takeEvery } from 'redux-saga/effects';
import { HybrisUtils } from '#/api/HybrisUtils';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { CommonActionTypes } from '#/events/CommonActions';
import { I18nService } from '#/i18n/I18nService';
import { LocaleService } from '#/i18n/LocaleService';
import { ObjectMapper } from '#/utils/ObjectMapper';
import type { BillingDetails } from '../../payment/models/BillingDetails';
import { UserActions } from '../../user/UserActions';
import { every, everyUntil, latestUntil, shopperRequest, tell } from '../../workflow';
import { CartActions as A } from '../CartActions';
import { CartFailures } from '../CartFailures';
import { CartRepository } from '../CartRepository';
import type * as R from '../CartRequests';
import { CartService } from '../CartService';
import { CheckoutUtils } from '../CheckoutUtils';
import { cartCall } from '../cartCall';
import { checkoutEnds } from '../checkoutEnds';
import { deliveryTurns } from '../deliveryTurns';
import { longestHold } from '../longestHold';
import { CartSteps } from './CartSteps';

const { failed, orFails, orStops, succeeded } = CartSteps;

const country = async () => (await LocaleService.getLocaleHelper()).country;
const inFull = async () => ({ country: (await country()).toUpperCase(), fields: 'FULL' });

/** An answer that came may still say that checkout cannot go on. */
function validated(billing: BillingDetails): BillingDetails {
  CartService.handleAddClickCollectErrors(
    billing.cartValidationResponse,
    CheckoutUtils.productsAtFault(billing),
  );
  if (!billing.cart) throw CartFailures.unusable();
  billing.judgedTotal = billing.cart.totalPrice.known;
  return billing;
}

/** A basket that is gone in the middle of checkout has mostly become an order whose answer was lost. */
const stepFailed = (error: Error) =>
  failed(
    CartFailures.isCartNotFoundError(error)
      ? { message: I18nService.t('checkOut:noProductInBasket') }
      : error,
  );

class BarredCheckout extends Error {
  constructor(
    message: string,
    readonly products: readonly string[],
  ) {
    super(message);
  }
}

const getShippingDetailsWorker = shopperRequest(
  async (ids: R.ShippingRequest) => {
    const details = await CartRepository.getShippingDetails(await cartCall(ids, await inFull()));
    const products = CheckoutUtils.productsAtFault(details);
    const check = await CheckoutUtils.responseHandler(details).catch(({ message }: { message: string }) => {
      throw new BarredCheckout(message, products);
    });
    return { details, outcome: { status: check.status, message: check.message || 'success', products } };
  },
  ({ details, outcome }, { cart, onCallback }) => [
    A.getShippingDetailsSuccess(details),
    ...(cart ? [AnalyticsActions.trackInitiateCheckout({ cart, hasPaymentInfo: false })] : []),
    ...(details.cart
      ? [AnalyticsActions.trackCheckoutFlow({ step: 1, entries: details.cart.entries, isFromBasket: true })]
      : []),
    tell(onCallback, outcome),
  ],
  (error, { cartId, guid, onCallback }) => [
    tell(onCallback, { ...failed(error), products: error instanceof BarredCheckout ? error.products : [] }),
    A.getShippingDetailsFailure(error.message),
    // The fetch replaces it.
    ...(CartFailures.isCartError(error) ? [A.getCart({ cartId, guid })] : []),
  ],
);

const getSlotsWorker = shopperRequest(
  async ({ area, region, ...ids }: R.SlotsRequest) =>
    CartRepository.getSlots(await cartCall(ids, { area, ...(region && { region }) })),
  (delivery, { onCallback }) => [tell(onCallback, succeeded()), A.getSlotsSuccess(delivery)],
  (error, { onCallback }) => [
    tell(onCallback, { ...failed(error), isRefusal: CartFailures.isBackendsNo(error) }),
    A.getSlotsFailure(error.message),
  ],
);

const getDeliveryEstimateWorker = shopperRequest(
  async ({ area, ...ids }: R.EstimateRequest) =>
    CartRepository.getDeliveryEstimate(await cartCall(ids, { fields: 'DEFAULT' }, { area })),
  (estimate, { onCallback }) => [A.getDeliveryEstimateSuccess(estimate), tell(onCallback, succeeded(''))],
  ({ message }, { onCallback }) => [
    A.getDeliveryEstimateFailure(message),
    tell(onCallback, failed({ message: '' })),
  ],
);

const setPickUpPointWorker = shopperRequest(
  ({ params: data, ...ids }: R.PickUpPointChoice) =>
    deliveryTurns.run(async () => CartRepository.setPickUpPoint({ ...(await cartCall(ids)), data })),
  (_, { onCallback }) => [tell(onCallback, succeeded(''))],
  (error, { onCallback }) => [tell(onCallback, failed(error))],
);

const oosRemoveEntriesWorker = shopperRequest(
  async ({ entryNumbers, ...ids }: R.SoldOutRemoval) =>
    CartRepository.oosRemoveEntryRequest({
      ...(await cartCall(ids, { fields: 'DEFAULT' })),
      data: { entryNumbers },
    }),
  (_, { onCallBack }) => [tell(onCallBack, succeeded())],
  (error, { onCallBack }) => [tell(onCallBack, failed(error))],
);

const getBillingDetailsWorker = shopperRequest(
  ({ address, walletSelected = false, samedayDeliverySelected = false, ...ids }: R.BillingRequest) =>
    deliveryTurns.run(async () => {
      const call = await cartCall(ids, { ...(await inFull()), walletSelected, samedayDeliverySelected });
      return validated(await CartRepository.getBillingDetails({ ...call, data: address }));
    }),
  (billing, { onCallback }) => [
    A.getBillingDetailsSuccess(billing),
    UserActions.getBillingAddressesSuccess(billing.billingAddresses),
    tell(onCallback, succeeded('')),
  ],
  (error, { onCallback }) => [A.getBillingDetailsFailure(error.message), tell(onCallback, stepFailed(error))],
);

const addClickCollectWorker = shopperRequest(
  ({ data, params: { walletSelected }, ...ids }: R.ClickCollectChoice) =>
    deliveryTurns.run(async () => {
      // The one call that wants the country in small letters.
      const call = await cartCall(ids, { country: (await country()).toLowerCase(), walletSelected });
      return validated(await CartRepository.addClickCollect({ ...call, data }));
    }),
  (billing, { onCallback }) => [A.addClickCollectSuccess(billing), tell(onCallback, succeeded(''))],
  (error, { onCallback }) => [A.addClickCollectFailure(error.message), tell(onCallback, stepFailed(error))],
);

/** The call went well, and its answer is a no. */
class Refused extends Error {}

const changePayModeWorker = shopperRequest(
  async ({ payMode, cardBinNumber, ...ids }: R.PayModeChange) => {
    const call = await cartCall(ids, { fields: 'DEFAULT', payMode, cardBinNumber });
    const change = await CartRepository.changePayMode(call);
    if (change.status === 'FAILED')
      throw new Refused(HybrisUtils.apiErrorMessage(change.message) || CartFailures.unusable().message);
    if (!change.cart) throw CartFailures.unusable();
    return change;
  },
  (change, { onCallback }) => [
    A.changePayModeSuccess(change),
    ...(change.installmentData
      ? [A.emiInstallmentDataSuccess(ObjectMapper.serialize(change.installmentData))]
      : []),
    tell(onCallback, succeeded()),
  ],
  (error, { onCallback }) => [
    A.changePayModeFailure(error.message),
    tell(onCallback, {
      ...stepFailed(error),
      isRefusal: error instanceof Refused || CartFailures.isBackendsNo(error),
      isGone: CartFailures.isCartError(error),
    }),
  ],
);

/** Payment, and the basket, wait for these advertisements: not for long. */
const cardPromotionMessageWorker = shopperRequest(
  async (ids: R.CartRequest) => {
    const call = await cartCall(ids, { fields: 'FULL' });
    return CartRepository.cardPromotionMessage({ ...call, timeout: longestHold });
  },
  (promotions, { onCallback }) => [
    tell(onCallback, succeeded()),
    A.cardPromotionMessageSuccess(ObjectMapper.serializeArray(promotions)),
  ],
  (error, { onCallback }) => [tell(onCallback, failed(error)), A.cardPromotionMessageFailure(error.message)],
);

/** Other ways to pay wait for it. Without its answer, the way to pay is asked for again, which tells the same. */
const cardBinPromotionWorker = shopperRequest(
  async ({ cardBinNumber, ...ids }: R.CardPromotionRequest) => {
    const call = await cartCall(ids, { fields: 'DEFAULT', cardBinNumber });
    return CartRepository.cardBinPromotion({ ...call, timeout: longestHold });
  },
  (answer, { onCallback }) => [
    tell(onCallback, succeeded()),
    ...(answer.installmentData ? [A.emiInstallmentDataSuccess(answer.installmentData)] : []),
    A.cardBinPromotionSuccess(answer),
  ],
  (error, { onCallback }) => [tell(onCallback, failed(error)), A.cardBinPromotionFailure(error.message)],
);

/** An answer about an area is of no use once another area, or another checkout, has taken its place. */
const forNewestArea = latestUntil(
  A.beginCheckout.type,
  A.buyNow.type,
  A.getShippingDetails.type,
  A.resetDeliveryEstimate.type,
);
const endings = [A.beginCheckout.type, CommonActionTypes.RESET_USER_STATE];
/** No answer reaches the checkout that has begun since, and nobody waits for one once its shopper has left. */
const everyOfThis = everyUntil(...endings);
/** Nor does one about the bill of a payment step that was left reach the next bill. */
const everyOfBill = everyUntil(...endings, A.getBillingDetails.type, A.addClickCollect.type);

/** What the shipping and payment steps ask about the basket. */
export const checkoutWorkflow = [
  takeEvery(A.beginCheckout.type, checkoutEnds.whenNewerBegins),
  takeEvery(CommonActionTypes.RESET_USER_STATE, checkoutEnds.whenShopperLeaves),
  everyOfThis(A.getShippingDetails, orFails(getShippingDetailsWorker)),
  forNewestArea(A.getSlots, orFails(getSlotsWorker)),
  forNewestArea(A.getDeliveryEstimate, orStops(getDeliveryEstimateWorker)),
  everyOfThis(A.setPickUpPoint, orStops(setPickUpPointWorker)),
  everyOfThis(A.oosRemoveEntryRequest, orStops(oosRemoveEntriesWorker)),
  everyOfThis(A.getBillingDetails, orFails(getBillingDetailsWorker)),
  everyOfThis(A.addClickCollect, orFails(addClickCollectWorker)),
  everyOfBill(A.changePayMode, orFails(changePayModeWorker)),
  every(A.cardPromotionMessage, orFails(cardPromotionMessageWorker)),
  everyOfBill(A.cardBinPromotion, orFails(cardBinPromotionWorker)),
];
