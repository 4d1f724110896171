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

/** The lines that were asked for, as this order has them. */
const linesOf = ({ data }: CancelOrReturn, { entries }: OrderDetails) =>
  data.returnCancelDataList.map(({ entryNumber, bundles }) => {
    const number = bundles ? bundles[0]?.entryNumber : Number(entryNumber);
    return entries.find(
      ({ items, hasBundledEntries }) => hasBundledEntries === !!bundles && items[0]?.entryNumber === number,
    );
  });

export const OrderService = {
  getOrderDetails: (orderId: string) => turns.read(() => fetchOrder(orderId)),
  /**
   * What failed may have gone through, now or at an earlier try: the order itself tells. One that has gone on
   * meanwhile, so that the same cannot be asked for again, is given too.
   */
  cancelOrReturn: (request: CancelOrReturn): Promise<{ order: OrderDetails; success: boolean }> =>
    turns.run(async () => {
      const { orderId, isReturn, addressId, data } = request;
      const call = await userCall({ ...usual, isReturn, addressId }, { orderId });
      try {
        return { order: await OrderRepository.createCancelReturnForOrder({ ...call, data }), success: true };
      } catch (error) {
        const order = await fetchOrder(orderId).catch(() => undefined);
        if (!order) throw error;
        const lines = linesOf(request, order);
        const success = lines.every((line) => line && CancelReturnUtils.isTaken(line.statusValue, isReturn));
        const mode = isReturn ? 'return' : 'cancel';
        const isOpen = lines.every(
          (line) => !line || CancelReturnUtils.isCancellationReturnAllowedFor(line.statusValue, mode),
        );
        if (isOpen) throw error;
        return { order, success };
      }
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
