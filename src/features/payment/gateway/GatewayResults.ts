import { I18nService } from '#/i18n/I18nService';
import { PaymentErrors } from '../PaymentErrors';
import { readXml, type XmlRecord, xmlAt, xmlText } from './readXml';

function parsed(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

/** Any page can say "SUCCESS", and any address can hold a marker in its query. */
const addressTest =
  (...markers: readonly string[]) =>
  (address: string, sites: readonly string[]): boolean => {
    const url = parsed(address);
    if (!url || !/^https?:$/.test(url.protocol)) return false;
    const isExpected = sites.some((site) => parsed(site)?.origin === url.origin);
    return isExpected && markers.some((marker) => url.pathname.includes(marker));
  };

export type PaymentResult = { readonly isPaid: true } | { readonly isPaid: false; readonly code: string };

/** The backend's pages on which a gateway ends: where they lie, and what they say. */
export const GatewayResults = {
  isPaymentResult: addressTest('payments/processPaymentResponse'),
  /** The backend spells it so. */
  isCardResult: addressTest('payments/add-payment', 'payments/parseSubcriptionResponse'),
  read: (markup: string): XmlRecord => readXml(markup, 'tVGCheckout'),

  /** Nothing for a page that is no result. */
  paymentResultOf(result: XmlRecord): PaymentResult | undefined {
    const validation = result.cartValidationResponse;
    if (validation === undefined) return undefined;
    if (xmlText(validation, 'authorizationResult', 'paymentStatus') === 'SUCCESS') return { isPaid: true };
    const code = xmlText(xmlAt(validation, 'globalErrors') ?? result.globalErrors, 'statusCode');
    return { isPaid: false, code: code || PaymentErrors.PaymentErrorEventCode.PaymentGeneralError };
  },

  async validateAddCardResponse(result: XmlRecord): Promise<XmlRecord> {
    const [error] = [result.errors].flat();
    if (xmlAt(error, 'type') === undefined) return result;
    const isInvalid = xmlText(error, 'message') === 'invalid.payment.info';
    throw new Error(I18nService.t(isInvalid ? 'common:invalidCardDetails' : 'common:addCardFailed'));
  },
};
