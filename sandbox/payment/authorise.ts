import type { Bill } from '../cart/billOf';
import type { Cart } from '../cart/Cart';
import type { Call } from '../commerce';
import type { SavedCard } from '../services/cards';
import { modeAnswer, netBanks, payWallets } from './modes';
import { cash } from './Payment';
import { bankAnswerTo, wrongCvv } from './testCards';

export type Verdict =
  | { readonly kind: 'approved' | 'slow' | 'pending' }
  /** The shopper must say yes on the page of this bank or service. */
  | { readonly kind: 'challenged' | 'forwarded'; readonly by: string }
  | { readonly kind: 'refused'; readonly statusCode: string; readonly params?: readonly string[] };

const refused = (statusCode = 'checkout.error.authorization.failed', params?: string[]): Verdict => ({
  kind: 'refused',
  statusCode,
  params,
});
const forwarded = (by: string | undefined): Verdict => (by ? { kind: 'forwarded', by } : refused());

function byCard(card: SavedCard | undefined, cvv = ''): Verdict {
  const digits = card?.type[0] === 'amex' ? 4 : 3;
  if (!card || cvv.length !== digits || /\D/.test(cvv) || cvv === wrongCvv)
    return refused('checkout.card.invalid.details.error');
  const [month, year] = card.expires;
  if (new Date(Number(year), Number(month)) <= new Date()) return refused('checkout.card.expired.error');
  const kind = bankAnswerTo(card);
  if (kind === 'declined') return refused('checkout.card.declined.by.bank.error');
  return kind === 'challenged' ? { kind, by: '3-D Secure' } : { kind };
}

/** The browser's stand-in names the amount that its sheet showed; a phone's token cannot be read here. */
function byApplePay(
  { paymentData }: { paymentData?: { version?: string; data?: string } },
  bill: Bill,
): Verdict {
  const { currencyIso, value } = bill.money.price(bill.total);
  const isRight = paymentData?.version !== 'played' || paymentData.data === btoa(`${currencyIso} ${value}`);
  return paymentData && isRight ? { kind: 'approved' } : refused();
}

/** What the bank or service behind a cart's mode says to its total. */
export function authorise(
  cart: Cart,
  bill: Bill,
  card: SavedCard | undefined,
  { input, language }: Call,
): Verdict {
  if (bill.total === 0) return { kind: 'approved' };
  const { mode = '', plan } = cart.payment ?? {};
  const { name, enabled, lowerThreshold, threshold } = modeAnswer(mode, cart, bill, language);
  if (!enabled && mode.startsWith('TABBY_')) {
    const limits = [bill.money.price(0).currencyIso, String(lowerThreshold), String(threshold)];
    return refused(`text.payment.error.tabby.${mode.slice(6).toLowerCase()}.exceed.threshold`, limits);
  }
  if (!enabled) return refused();

  switch (mode) {
    case cash:
      return { kind: 'approved' };
    case 'CREDIT_CARD':
    case 'DEBIT_CARD':
      return byCard(card, input.cvv);
    case 'EMI':
      return plan ? byCard(card, input.cvv) : refused();
    case 'APPLE_PAY':
      return byApplePay(input, bill);
    case 'NET_BANKING':
      return forwarded(netBanks.find(({ value }) => value === input.bankName)?.key);
    case 'WALLET':
      return forwarded(payWallets.find(({ value }) => value === input.walletName)?.key);
    case 'PAYPAL':
      return forwarded(name);
    default:
      return forwarded(input.walletName === mode ? name : undefined);
  }
}
