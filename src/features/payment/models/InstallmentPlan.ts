/*
 * Describes an instalment plan, which can also be built by hand from a formatted amount alone.
 */
import { model, number, text, unset } from '#/utils/model';

/** One plan of the chosen bank. */
export class InstallmentPlan extends model('plans', {
  currency: text('currency'),
  installmentAmount: text('installmentAmount'),
  /** "AED 1,234.50". */
  installmentAmountFormatted: unset(text('installmentAmountFormatted')),
  /** -1 for paying in full. */
  installmentsNo: number('installmentsNo', -1),
  interestRate: text('interestRate'),
  interestType: text('interestType'),
  planCode: text('planCode'),
  planType: text('planType'),
  processingFees: text('processingFees'),
  processingFeesType: text('processingFeesType'),
}) {
  /**
   * Other fields keep their defaults, so `installmentsNo` is -1 and the plan counts as paying in
   * full.
   */
  constructor(installmentAmountFormatted?: string) {
    super({ installmentAmountFormatted });
  }

  get installmentAmountFormattedWithoutCurrency(): string {
    // Drops what precedes the first space: "AED 1,234.50" gives "1,234.50", and a text without a
    // space gives "".
    return this.installmentAmountFormatted.split(' ').slice(1).join(' ').trim();
  }
}
