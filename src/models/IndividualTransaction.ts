import { DateUtil } from '#/i18n/DateUtil';
import { model, one, required, text } from '#/utils/model';
import { Price } from './Price';

/** One movement of store credit. */
export class IndividualTransaction extends model('IndividualTransaction', {
  amount: required(one(() => Price, 'amount')),
  /** Empty for credit that the shop has given for no order. */
  order: text('order'),
  transactionDate: required(text('transactionDate')),
  /** "DEBIT" for credit spent, anything else for credit received. */
  transactionType: required(text('transactionType')),
}) {
  get isDebit(): boolean {
    return this.transactionType === 'DEBIT';
  }
  get creditAmount(): string {
    return (this.isDebit ? '- ' : '+ ') + this.amount.formattedValue;
  }
  get formattedTransactionDate(): string {
    return DateUtil.convertDate(this.transactionDate, 'Do MMM, YYYY');
  }
  get formattedOrderNumber(): string {
    return `#${this.order}`;
  }
}
