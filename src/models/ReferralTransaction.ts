import { any, model, required } from '#/utils/model';

export interface ReferralHistoryEntry {
  readonly orderDate: string;
  readonly concept: string;
  readonly incentiveStatus: string;
  readonly incentiveAmount?: { readonly formattedValue: string };
}

/** The shopper's referral link and what it brought. Kept as the backend sends it. */
export class ReferralTransaction extends model('ReferralTransaction', {
  pagination: required(any<{ readonly pageSize: number }>('pagination')),
  referralLink: required(any<string>('referralLink')),
  totalIncentiveAmount: required(
    any<{ readonly currencyIso: string; readonly value: number }>('totalIncentiveAmount'),
  ),
  referralTransactions: required(
    any<{ readonly referralTransactionsDetail?: readonly ReferralHistoryEntry[] }>('referralTransactions'),
  ),
}) {
  get referralTransactionsDetail(): readonly ReferralHistoryEntry[] | undefined {
    return this.referralTransactions?.referralTransactionsDetail;
  }
}
