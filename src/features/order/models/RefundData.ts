import { priceField } from '#/models/priceField';
import { many, model, text } from '#/utils/model';

export class VoucherDetail extends model('VoucherDetail', {
  key: text('key', ' '),
  value: priceField('value'),
}) {}

/** What comes back for a cancelled or returned order, and by which way. */
export class RefundData extends model('RefundData', {
  myCreditAmount: priceField('myCreditAmount'),
  totalRefundAmount: priceField('totalRefundAmount'),
  /** Through the payment gateway. */
  pgRefundAmount: priceField('pgRefundAmount'),
  pgRefundMode: text('pgRefundMode', ' '),
  refundVoucherAmount: priceField('refundVoucherAmount'),
  notRefundedVoucherAmount: priceField('notRefundedVoucherAmount'),
  codNonRefundAmount: priceField('codNonRefundAmount'),
  chargedDelivery: priceField('chargedDelivery'),
  totalLoyaltyReversalAmount: priceField('totalLoyaltyReversalAmount'),
  giftVoucherDeduction: priceField('giftVoucherDeduction'),
  cashRefundAmount: priceField('cashRefundAmount'),
  voucherDetails: many(() => VoucherDetail, 'voucherDetails'),
}) {
  get hasMyCreditRefund(): boolean {
    return this.myCreditAmount.value !== 0;
  }
  get hasVoucherDetails(): boolean {
    return this.voucherDetails.length > 0;
  }
}
