import { ReferralTransaction } from '#/models/ReferralTransaction';
import { CrashReporter } from '#/utils/CrashReporter';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { historyOf } from './historyOf';

const entry = (incentiveStatus: string | null) => ({
  orderDate: '01/02/2024',
  concept: 'Orvella',
  incentiveStatus,
});
const record = (statuses: (string | null)[], pageSize?: number) => ({
  pagination: pageSize ? { pageSize } : null,
  referralLink: null,
  totalIncentiveAmount: { currencyIso: 'AED', value: 25 },
  referralTransactions: { referralTransactionsDetail: statuses.map(entry) },
});
/** As the screen finds it in the store. */
const history = (answer: object, showsAll = false) =>
  historyOf(ObjectMapper.serialize(ObjectMapper.deserialize(ReferralTransaction, answer)), showsAll);

test.each([
  ['a.b.completed', 'credited'],
  ['completed', 'credited'],
  ['completed.pending', 'pending'],
  ['status.cancelled', 'cancelled'],
  ['status.', 'cancelled'],
  [null, 'cancelled'],
  ['status.on-hold', undefined],
])('the status %s', (word, status) => {
  expect(history(record([word]))?.rows).toEqual([
    { title: '01/02/2024-Orvella', orderDate: '01/02/2024', amount: '', status },
  ]);
});

test.each([
  [2, false, 2, true],
  [2, true, 3, false],
  [3, false, 3, false],
  [undefined, false, 3, false],
])('three entries, pages of %s, all asked for: %s', (pageSize, showsAll, length, hasMore) => {
  expect(history(record(['a', 'b', 'c'], pageSize), showsAll)).toMatchObject({ rows: { length }, hasMore });
});

test('what a record lacks is not shown, and an entry that cannot be read costs itself', () => {
  expect(history({ ...record([]), referralTransactions: null })).toBeUndefined();
  expect(history({ ...record([]), totalIncentiveAmount: null })).toBeUndefined();
  expect(history({ ...record([]), totalIncentiveAmount: { currencyIso: 'AED' } })?.total).toBeUndefined();
  jest.spyOn(CrashReporter, 'updateCrash').mockImplementation(() => {});
  const entries = [{ ...entry('completed'), orderDate: null }, { concept: 'No date' }, null];
  const answer = { ...record([]), referralTransactions: { referralTransactionsDetail: entries } };
  expect(history(answer)?.rows.map(({ title }) => title)).toEqual(['Orvella']);
});
