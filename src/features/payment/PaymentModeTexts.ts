import { I18nService } from '#/i18n/I18nService';
import type { TabbyErrorCode } from '../order/TabbyErrorCodes';
import { paymentModes as modes } from './paymentModes';
import { type WayTexts, wayToPay } from './waysToPay';

const textOf = (kind: keyof WayTexts) => (code: string) => {
  const key = wayToPay(code)?.[kind];
  return key ? I18nService.t(`checkOut:${key}`) : '';
};

const nameOf = (code: string): string =>
  code === modes.COD ? I18nService.t('fodel:cashOnDelivery') : textOf('name')(code);

/** What is said about a way to pay; nothing for a code without a text. */
export const PaymentModeTexts = {
  getPaymentModeDescription: (code: string, country: string): string =>
    code === modes.PAYPAL && country === 'in'
      ? I18nService.t('checkOut:payNowWithPaypalAccount')
      : textOf('text')(code),
  getPaymentModeSubtitle: textOf('subtitle'),
  getPaymentModeName: nameOf,
  /** The backend's own name for it, which may be missing in a language. */
  getPaymentModeTitle: ({ code, name }: { code: string; name: string }): string =>
    name || nameOf(code) || code,
  getTabbyInfoUrlLink: textOf('link'),
  getTabbyErrorMessageForStatusCode: (code: TabbyErrorCode): string => I18nService.t(`checkOut:${code}`),
};
