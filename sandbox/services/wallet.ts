import { customerOf, shopper } from '../customers';
import { exampleRecipes, type Recipe } from '../orders/exampleRecipes';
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

/** What the example orders took from the credit, and what came back to it a week after they were placed. */
const exampleMovements = (country: string): Movement[] =>
  Object.values(exampleRecipes).flatMap(([code, recipe]: readonly [number, Recipe]) => {
    const { credit, giftCard, daysAgo: days } = recipe;
    const movement = (type: Movement['type'], dirhams: number, at: Date) => ({
      type,
      amount: localAmount(country, dirhams),
      order: String(code),
      at,
    });
    if (credit) return movement('DEBIT', credit, daysAgo(days));
    return giftCard ? movement('CREDIT', giftCard, daysAgo(days - 7)) : [];
  });

export const wallets = () =>
  perCustomer((customer, country) => (customer === shopper.email ? exampleMovements(country) : []));

function summary(country: string, movements: readonly Movement[]) {
  const credit = movements.reduce((sum, { amount, type }) => sum + (type === 'DEBIT' ? -amount : amount), 0);
  return {
    isWalletEnabled: movements.length > 0,
    isWalletRedeemEligible: credit > 0,
    refundCredit: price(country, credit),
    totalPromoCredit: price(country, 0),
    totalCredit: price(country, credit),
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
