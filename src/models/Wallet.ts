import { flag, many, model, one } from '#/utils/model';
import { Price } from './Price';
import { WalletTransaction } from './WalletTransaction';

/** The shopper's store credit; a statement's answer also has its months. */
export class Wallet extends model('Wallet', {
  walletTransactions: many(() => WalletTransaction, 'walletTransactions'),
  refundCredit: one(() => Price, 'refundCredit'),
  totalCredit: one(() => Price, 'totalCredit'),
  totalPromoCredit: one(() => Price, 'totalPromoCredit'),
  isWalletEnabled: flag('isWalletEnabled'),
  isWalletRedeemEligible: flag('isWalletRedeemEligible'),
}) {
  get creditBalance(): number {
    return this.totalCredit.value;
  }
}
