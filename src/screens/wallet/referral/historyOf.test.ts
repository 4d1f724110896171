import { historyOf } from './historyOf';

const entry = (incentiveStatus: string) => ({ orderDate: '01/02/2024', concept: 'Orvella', incentiveStatus });
const record = (statuses: string[], pageSize?: number) => ({
  pagination: pageSize ? { pageSize } : null,
  totalIncentiveAmount: { currencyIso: 'AED', value: 25 },
  referralTransactions: { referralTransactionsDetail: statuses.map(entry) },
});

test.each([
  ['a.b.completed', '01/02/2024', true],
  ['completed', '01/02/2024', true],
  ['completed.pending', '01/02/2024', false],
  ['status.', undefined, false],
  [null, undefined, false],
])('the status %s', (status, creditedOn, isCompleted) => {
  expect(historyOf(record([status as string]), false)?.rows).toMatchObject([
    { creditedOn, isCompleted, amount: '' },
  ]);
});

test.each([
  [2, false, 2, true],
  [2, true, 3, false],
  [3, false, 3, false],
  [undefined, false, 3, false],
])('three entries, pages of %s, all asked for: %s', (pageSize, showsAll, length, hasMore) => {
  expect(historyOf(record(['a', 'b', 'c'], pageSize), showsAll)).toMatchObject({ rows: { length }, hasMore });
});

test('a record without its list or its total has no history', () => {
  expect(historyOf({ ...record([]), referralTransactions: null }, false)).toBeUndefined();
  expect(historyOf({ ...record([]), totalIncentiveAmount: null }, false)).toBeUndefined();
});
