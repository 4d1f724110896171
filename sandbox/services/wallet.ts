import { customerOf, shopper } from '../customers';
import { perCustomer } from '../perCustomer';
import { localAmount, price } from '../price';
import { Refusal } from '../refusal';
import type { Service } from '../service';
import type { SandboxState } from '../state';
import { daysAgo } from '../time';

interface Movement {
  readonly amount: number;
  readonly order: string;
  readonly at: Date;
  readonly type: 'DEBIT' | 'CREDIT';
}

const exampleMovements = (country: string): Movement[] =>
  (
    [
      [100, 3, 'CREDIT'],
      [40, 12, 'DEBIT'],
      [150, 48, 'CREDIT'],
      [60, 75, 'DEBIT'],
      [25, 160, 'CREDIT'],
      [25, 400, 'DEBIT'],
    ] as const
  ).map(([dirhams, days, type], index) => ({
    amount: localAmount(country, dirhams),
    order: String(1_200_345 - index * 111),
    at: daysAgo(days),
    type,
  }));

export const wallets = () =>
  perCustomer((customer, country) => (customer === shopper.email ? exampleMovements(country) : []));

/** The promotional credit is spent last. */
function summary(country: string, movements: readonly Movement[]) {
  const promotion = movements.length > 0 ? localAmount(country, 50) : 0;
  const credit = movements.reduce((sum, { amount, type }) => sum + (type === 'DEBIT' ? -amount : amount), 0);
  return {
    isWalletEnabled: movements.length > 0,
    isWalletRedeemEligible: credit + promotion > 0,
    refundCredit: price(country, Math.max(credit, 0)),
    totalPromoCredit: price(country, promotion + Math.min(credit, 0)),
    totalCredit: price(country, credit + promotion),
  };
}

export const creditOf = (
  { owner, country }: { owner: string; country: string },
  state: SandboxState,
): number => summary(country, state.part(wallets)(owner, country)).totalCredit.value;

export const commerce: Service = (app, state) => {
  const path = '/v2/:site/:language/users/:user';

  app.get(`${path}/getWallet`, async ({ call }) => {
    const { country } = call.storefront;
    const movements = state.part(wallets)(customerOf(call, state).uid, country);
    // A wallet is opened by the first credit.
    if (movements.length === 0) throw new Refusal(400, 'WalletError', 'user.wallet.not.exists');
    return summary(country, movements);
  });

  app.get(`${path}/getWalletTransactionDetails`, async ({ call }) => {
    const { country } = call.storefront;
    const movements = state.part(wallets)(customerOf(call, state).uid, country);
    const start = daysAgo(30 * Number(call.input.durationInMonths ?? 1));
    const months = new Map<string, object[]>();
    for (const { amount, order, at, type } of movements.filter((movement) => movement.at >= start)) {
      const month = `${String(at.getMonth() + 1).padStart(2, '0')}-${at.getFullYear()}`;
      const entry = {
        amount: price(country, amount),
        order,
        transactionDate: at.toISOString(),
        transactionType: type,
      };
      months.set(month, [...(months.get(month) ?? []), entry]);
    }
    return {
      ...summary(country, movements),
      walletTransactions: [...months].map(([transactionMonthYear, walletTransactions]) => ({
        transactionMonthYear,
        walletTransactions,
      })),
    };
  });
};
