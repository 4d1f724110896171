import { flag, maybe, model, required, settable } from '#/utils/model';
import { MonetateMetadata } from './MonetateMetadata';

/** What experiments change on the payment step. */
export class PaymentPageMonetateExperinceDetails extends model('PaymentPageMonetateExperinceDetails', {
  submit: settable(maybe(() => MonetateMetadata, 'submit')),
  /** For cash on delivery, as is `buyNowCOD`. */
  submitCOD: settable(maybe(() => MonetateMetadata, 'submitCOD')),
  buyNow: settable(maybe(() => MonetateMetadata, 'buyNow')),
  buyNowCOD: settable(maybe(() => MonetateMetadata, 'buyNowCOD')),
  isTabbyEnabled: settable(flag('isTabbyEnabled', true)),
  isEmailConsentEnabled: settable(required(flag('isEmailConsent'))),
}) {}
