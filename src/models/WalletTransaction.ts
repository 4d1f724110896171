import { many, model, required, text } from '#/utils/model';
import { IndividualTransaction } from './IndividualTransaction';

/** One month of the store-credit statement. */
export class WalletTransaction extends model('WalletTransaction', {
  /** "MM-YYYY" */
  transactionMonthYear: required(text('transactionMonthYear')),
  walletTransactions: required(many(() => IndividualTransaction, 'walletTransactions')),
}) {}
