import { any, dispensable, many, maybe, model, required, text } from '#/utils/model';
import { Price } from './Price';

/** One friend's order and the credit that it brings. */
export class ReferralHistoryEntry extends dispensable('ReferralHistoryEntry', {
  orderDate: required(text('orderDate')),
  concept: required(text('concept')),
  /** The last word after a dot: "completed" once the credit is there, none when it will not come. */
  incentiveStatus: text('incentiveStatus'),
  incentiveAmount: maybe(() => Price, 'incentiveAmount'),
}) {}

class ReferralTransactions extends model('ReferralTransactions', {
  referralTransactionsDetail: many(() => ReferralHistoryEntry, 'referralTransactionsDetail'),
}) {}

/** The shopper's referral link and what it brought. */
export class ReferralTransaction extends model('ReferralTransaction', {
  pagination: required(any<{ readonly pageSize: number }>('pagination')),
  referralLink: required(any<string>('referralLink')),
  totalIncentiveAmount: required(maybe(() => Price, 'totalIncentiveAmount')),
  referralTransactions: required(maybe(() => ReferralTransactions, 'referralTransactions')),
}) {
  get referralTransactionsDetail(): readonly ReferralHistoryEntry[] | undefined {
    return this.referralTransactions?.referralTransactionsDetail;
  }
}
