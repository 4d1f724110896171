import type { ReferralHistoryEntry, ReferralTransaction } from '#/models/ReferralTransaction';

type Fields = 'pagination' | 'referralTransactions' | 'totalIncentiveAmount';
type Stored = { readonly [Field in Fields]?: ReferralTransaction[Field] | null };

function rowOf({
  orderDate = '',
  concept = '',
  incentiveStatus,
  incentiveAmount,
}: Partial<ReferralHistoryEntry>) {
  const word = incentiveStatus?.split('.').at(-1);
  return {
    title: `${orderDate}-${concept}`,
    amount: incentiveAmount?.formattedValue ?? '',
    /** None for a referral that was cancelled. */
    creditedOn: word ? orderDate : undefined,
    isCompleted: word === 'completed',
  };
}

export type History = NonNullable<ReturnType<typeof historyOf>>;

/** What the history shows of the backend's record, any part of which may be null. */
export function historyOf(
  { pagination, referralTransactions, totalIncentiveAmount: total }: Stored,
  showsAll: boolean,
) {
  const entries = referralTransactions?.referralTransactionsDetail;
  if (!entries || !total) return undefined;
  const shown = showsAll ? entries : entries.slice(0, pagination?.pageSize ?? entries.length);
  return {
    rows: shown.map(rowOf),
    hasMore: shown.length < entries.length,
    total: `${total.currencyIso} ${total.value}`,
  };
}
