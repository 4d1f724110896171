import type { ReferralHistoryEntry, ReferralTransaction } from '#/models/ReferralTransaction';

type Fields = 'pagination' | 'referralTransactions' | 'totalIncentiveAmount';
type Stored = { readonly [Field in Fields]?: Partial<ReferralTransaction[Field]> | null };

/** By the last word of the backend's status. Any other word says nothing that the shopper would understand. */
const statuses: Readonly<Record<string, 'credited' | 'pending' | 'cancelled'>> = {
  '': 'cancelled',
  cancelled: 'cancelled',
  pending: 'pending',
  completed: 'credited',
};

const rowOf = ({
  orderDate,
  concept,
  incentiveStatus = '',
  incentiveAmount,
}: Partial<ReferralHistoryEntry>) => ({
  title: [orderDate, concept].filter(Boolean).join('-'),
  amount: incentiveAmount?.formattedValue ?? '',
  status: statuses[incentiveStatus.split('.').at(-1) ?? ''],
  orderDate,
});

export type History = NonNullable<ReturnType<typeof historyOf>>;

/** What the history shows of the stored record, any part of which may be missing. */
export function historyOf(
  { pagination, referralTransactions, totalIncentiveAmount: total }: Stored,
  showsAll: boolean,
) {
  const entries = referralTransactions?.referralTransactionsDetail;
  if (!entries || !total) return undefined;
  const shown = showsAll ? entries : entries.slice(0, pagination?.pageSize ?? entries.length);
  const { currencyIso, value } = total;
  return {
    rows: shown.map(rowOf),
    hasMore: shown.length < entries.length,
    total: currencyIso && value !== undefined ? `${currencyIso} ${value}` : undefined,
  };
}
