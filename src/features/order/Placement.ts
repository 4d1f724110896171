import type { TrackedVoucher } from '#/events/CommercePayloads';
import type { JsonRecord } from '#/utils/ObjectMapper';
import type { AuthorizationResult } from '../cart/models/CartValidation';
import type { Callback, Outcome } from '../Outcome';

export interface PlacementOutcome extends Outcome {
  /** Tells whether the payment goes on in a web page. */
  readonly authorizationResult?: AuthorizationResult;
  /** The order went out and no clear answer came: it may have been placed and paid. */
  readonly isUncertain?: boolean;
  /** Nothing was ordered: with this card the total is not the one that was shown. */
  readonly hasNewTotal?: boolean;
  /** The number of an order whose buyer has left, or has begun another checkout. Nothing else of it is kept. */
  readonly strayOrderCode?: string;
}

/** What an order is placed with. */
export interface Placement {
  /** The basket's code. */
  readonly cartId: string;
  readonly guid: string;
  readonly paymentMode: string;
  readonly notifDeviceId: string;
  readonly appliedVouchers: readonly TrackedVoucher[];
  /** What the shopper has agreed to pay. */
  readonly shownTotal?: number;
  readonly paymentInfoId?: string;
  readonly cvvNumber?: string;
  readonly tvgInstallmentInfoData?: string;
  readonly bankName?: string;
  readonly walletName?: string;
  readonly applePayPaymentInfo?: JsonRecord;
  readonly subscribeNewsLetter?: boolean;
  readonly onCallback?: Callback<PlacementOutcome>;
}
