import { userCall } from '#/api/commerceCall';
import { ANONYMOUS } from '#/api/UserTokenRecord';
import { LocaleService } from '#/i18n/LocaleService';
import { cartCall } from '../cart/cartCall';
import { paymentModes } from '../payment/paymentModes';
import { ShopperTurns } from '../ShopperTurns';
import { CancelReturnUtils } from './CancelReturnUtils';
import type { OrderDetails } from './models/OrderDetails';
import type { OrderModel } from './models/OrderModel';
import type { CancelOrReturn } from './OrderActions';
import { OrderRepository } from './OrderRepository';
import type { Placement } from './Placement';

const codeRequest = async (orderId: string, params?: { otp: string }) =>
  userCall(
    { fields: 'DEFAULT', country: (await LocaleService.getCountry()).toUpperCase(), ...params },
    { orderId },
  );

const usual = { fields: 'DEFAULT' };

const turns = new ShopperTurns();

const fetchOrder = async (orderId: string) =>
  OrderRepository.getOrderDetails(await userCall(usual, { orderId }));

/** Whether an order shows all that was asked for. */
const isTaken = ({ entries }: OrderDetails, { isReturn, data }: CancelOrReturn): boolean =>
  data.returnCancelDataList.every(({ entryNumber, bundles }) => {
    const number = bundles ? bundles[0]?.entryNumber : Number(entryNumber);
    const line = entries.find(
      ({ items, hasBundledEntries }) => hasBundledEntries === !!bundles && items[0]?.entryNumber === number,
    );
    return !!line && CancelReturnUtils.isTaken(line.statusValue, isReturn);
  });

export const OrderService = {
  getOrderDetails: (orderId: string) => turns.read(() => fetchOrder(orderId)),
  /** What failed may have gone through, now or at an earlier try: the order itself tells. */
  cancelOrReturn: (request: CancelOrReturn): Promise<OrderDetails> =>
    turns.run(async () => {
      const { orderId, isReturn, addressId, data } = request;
      const call = await userCall({ ...usual, isReturn, addressId }, { orderId });
      return OrderRepository.createCancelReturnForOrder({ ...call, data }).catch(async (error) => {
        const order = await fetchOrder(orderId).catch(() => undefined);
        if (order && isTaken(order, request)) return order;
        throw error;
      });
    }),

  async setPlaceOrderParams(placement: Placement) {
    const { paymentMode, notifDeviceId, bankName, walletName, applePayPaymentInfo } = placement;
    const call = await cartCall(placement);
    const cartId = call.pathParams.userId === ANONYMOUS ? placement.guid : placement.cartId;
    const payment =
      paymentMode === paymentModes.APPLEPAY ? applePayPaymentInfo : { notifDeviceId, bankName, walletName };
    return { ...call, data: { cartId, ...payment } };
  },
  setPostBillingSavedCardParams: ({
    cvvNumber,
    paymentInfoId,
    tvgInstallmentInfoData = '',
    ...ids
  }: Placement) => cartCall(ids, { cvvNumber, paymentInfoId, tvgInstallmentInfoData }),

  /** Refusals come within an answer that looks well. Throws the backend's code, which may be empty. */
  handlePlaceOrderErrors({
    cartValidationResponse: validation,
    globalErrorStatusCode: code,
  }: OrderModel): void {
    if (validation.authorizationResult.paymentStatus === 'FAILURE') throw new Error(code);
    if (!validation.hasErrors) return;
    if (validation.voucherErrorMessageMap.length > 0)
      throw new Error('torvane.basket.validation.cart.voucher.expired');
    if (code) throw new Error(code);
  },

  /** Confirms a cash-on-delivery order. The backend knows the number from the order. */
  verifyMobileNumberOtp: (_mobileNumber: string, otp: string, orderId: string) =>
    turns.run(async () => OrderRepository.verifyOTP(await codeRequest(orderId, { otp }))),
  resendOtp: async (_mobileNumber: string, orderId: string) =>
    OrderRepository.resendOTP(await codeRequest(orderId)),
};
