/*
 * Describes one bank's instalment plans and terms, with names, logo and terms in a second, Arabic
 * set of fields. `plans` can be replaced after loading, and `fullPaymentAmount` falls back to -1,
 * so that 0 stays a real amount.
 */
import { many, model, number, settable, text } from '#/utils/model';
import { withoutZeroCents } from '#/utils/withoutZeroCents';
import { InstallmentPlan } from './InstallmentPlan';

/** The chosen bank's plans and terms. */
export class InstallmentDetail extends model('installmentDetails', {
  fullPaymentAmount: number('fullPaymentAmount', -1),
  storedFullPaymentAmount: text('fullPaymentAmountFormatted'),
  installmentMessage: text('installmentMessage'),
  issuerLogo: text('issuerLogo'),
  issuerLogoAr: text('issuerLogoAr'),
  issuerName: text('issuerName'),
  issuerNameAr: text('issuerNameAr'),
  plans: settable(many(() => InstallmentPlan, 'plans')),
  termsAndCondition: text('termsAndCondition'),
  termsAndConditionAr: text('termsAndConditionAr'),
}) {
  /**
   * Derived from the stored text at each read, which itself stays unchanged.
   */
  get fullPaymentAmountFormatted(): string {
    return withoutZeroCents(this.storedFullPaymentAmount);
  }
}
