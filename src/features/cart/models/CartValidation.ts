import { anyList, flag, many, model, one, text, texts } from '#/utils/model';
import { CartEntryErrors } from './CartEntryErrors';

export class AuthorizationResult extends model('AuthorizationResult', {
  encodedHtml: text('encodedHtml'),
  isRedirectURL: flag('isRedirectURL'),
  /** "SUCCESS", "FAILURE" or "FORWARD". */
  paymentStatus: text('paymentStatus'),
  redirectURL: text('redirectURL'),
}) {}

export class GlobalError extends model('GlobalError', {
  params: texts('params'),
  statusCode: text('statusCode'),
}) {}

/** What the backend found when it checked a basket. */
export class CartValidation extends model('CartValidation', {
  authorizationResult: one(() => AuthorizationResult, 'authorizationResult'),
  globalErrors: many(() => GlobalError, 'globalErrors'),
  voucherErrorMessageMap: anyList('voucherErrorMessageMap'),
  cartEntryErrors: many(() => CartEntryErrors, 'cartEntryErrors'),
}) {
  /** Errors of lines and of vouchers do not count. */
  get hasErrors(): boolean {
    return this.globalErrors.length > 0;
  }
}
