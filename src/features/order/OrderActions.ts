import type { JsonRecord } from '#/utils/ObjectMapper';
import { bare, prepared, withError, withModel, withPayload } from '../actionCreators';
import type { Callback, Outcome } from '../Outcome';
import type { Nps } from './models/Nps';
import type { OrderHistory } from './models/OrderHistory';
import { OrderActionTypes } from './OrderActionTypes';

const { ORDERS_HISTORY, PLACE_ORDER, ORDER_DETAILS, CREATE_CANCEL_RETURN } = OrderActionTypes;
const { RATING_CATEGORIES, NPS_RATING_SUBMIT, RESEND_GIFTCARD_EMAIL } = OrderActionTypes;

interface HistoryQuery {
  readonly currentPage: number;
  /** How many months back, as text. */
  readonly orderRefineCode: string;
  readonly pageSize: number;
}
interface PlacementOutcome extends Outcome {
  /** Tells whether the payment goes on in a web page. */
  readonly authorizationResult?: object;
}
interface Placement {
  /** The basket's code. */
  readonly cartId: string;
  readonly guid: string;
  readonly paymentMode: string;
  readonly notifDeviceId: string;
  readonly appliedVouchers: readonly object[];
  readonly paymentInfoId?: string;
  readonly cvvNumber?: string;
  readonly tvgInstallmentInfoData?: string;
  readonly bankName?: string;
  readonly walletName?: string;
  readonly applePayPaymentInfo?: JsonRecord;
  readonly subscribeNewsLetter?: boolean;
  readonly onCallback?: Callback<PlacementOutcome>;
}
interface WithSuccess {
  readonly onCallback?: (outcome: { readonly success: boolean }) => void;
}
interface DetailsRequest extends WithSuccess {
  readonly orderId: string;
}
interface CancelOrReturn extends DetailsRequest {
  readonly isReturn: boolean;
  /** Where a collected order is picked up again. */
  readonly addressId?: string;
  readonly data: { readonly returnCancelDataList: readonly object[] };
}
interface Rating {
  readonly details: JsonRecord;
  readonly onCallback?: (isTaken: boolean) => void;
}
interface EmailRequest extends WithSuccess {
  readonly orderCode: string;
  readonly cartEntryNumber: string;
}

export const OrderActions = {
  getOrderHistory: withPayload<HistoryQuery>(ORDERS_HISTORY.FETCH_ORDERS_HISTORY),
  getOrderHistorySuccess: withModel<OrderHistory>(ORDERS_HISTORY.FETCH_ORDERS_HISTORY_SUCCESS),
  getOrderHistoryFailure: withPayload<string>(ORDERS_HISTORY.FETCH_ORDERS_HISTORY_FAILURE),
  getOrderHistoryEmpty: prepared(ORDERS_HISTORY.FETCH_ORDERS_HISTORY_EMPTY, () => true),

  placeOrder: withPayload<Placement>(PLACE_ORDER.FETCH),
  placeOrderSuccess: withModel(PLACE_ORDER.SUCCESS),
  placeOrderFailure: withError(PLACE_ORDER.FAILURE),

  getOrderDetails: withPayload<DetailsRequest>(ORDER_DETAILS.FETCH),
  resetOrderDetails: bare(ORDER_DETAILS.RESET),
  getOrderDetailsSuccess: withModel(ORDER_DETAILS.SUCCESS),
  getOrderDetailsFailure: withError(ORDER_DETAILS.FAILURE),

  createCancelReturnForOrder: withPayload<CancelOrReturn>(CREATE_CANCEL_RETURN.FETCH),
  createCancelReturnForOrderSuccess: withModel(CREATE_CANCEL_RETURN.SUCCESS),
  createCancelReturnForOrderFailure: withError(CREATE_CANCEL_RETURN.FAILURE),

  getRatingCategories: bare(RATING_CATEGORIES.FETCH),
  getRatingCategoriesSuccess: withModel<Nps>(RATING_CATEGORIES.SUCCESS),
  getRatingCategoriesFailure: withError(RATING_CATEGORIES.FAILURE),
  submitNPSDetails: withPayload<Rating>(NPS_RATING_SUBMIT.FETCH),

  resendGiftCardActivationEmail: withPayload<EmailRequest>(RESEND_GIFTCARD_EMAIL.FETCH),
  resendGiftCardActivationEmailSuccess: bare(RESEND_GIFTCARD_EMAIL.SUCCESS),
  resendGiftCardActivationEmailFailure: withError(RESEND_GIFTCARD_EMAIL.FAILURE),
};

export const { getOrderHistory } = OrderActions;
