import { ConfigHelper } from '#/config/ConfigHelper';
import { asText } from '#/config/configValues';
import { paymentErrorMessage } from '#/config/shared/paymentErrorMessage';
import { programmeText } from '#/features/loyalty/programmeText';
import { PaymentUtils } from '#/features/payment/PaymentUtils';
import { isCode } from '#/http/technicalTexts';
import { I18nService } from '#/i18n/I18nService';

const { PaymentGeneralError, PaymentPendingStatus } = PaymentUtils.PaymentErrorEventCode;

export interface RefusalTexts {
  readonly title: string;
  readonly description: string;
  /** The order is there, and the bank has yet to answer. */
  readonly isPending?: boolean;
  /** The order may be there. */
  readonly isUncertain?: boolean;
}

export interface Circumstances {
  readonly isUncertain?: boolean;
  /** The backend has the basket no more, and no order went out for it. */
  readonly isGone?: boolean;
}

/** India's settings have no texts for payments. */
const usualPendingText = (): string =>
  asText(ConfigHelper.getValueForKey(paymentErrorMessage[PaymentPendingStatus], 'title'));

/** What the shopper is told of an order that did not go through. */
export function refusalTexts(code: string, { isUncertain, isGone }: Circumstances = {}): RefusalTexts {
  if (isGone) return { title: '', description: I18nService.t('checkOut:noProductInBasket') };
  if (isUncertain)
    return {
      title: I18nService.t('checkOut:orderUnconfirmed'),
      description: I18nService.t('checkOut:orderUnconfirmedAdvice'),
      isUncertain,
    };
  const texts = ConfigHelper.getPaymentErrorMessages(code || PaymentGeneralError);
  if (PaymentUtils.isLoyaltyRedeemError(code))
    return {
      ...texts,
      description: programmeText.of(texts.description, I18nService.t('checkOut:pointsRefused')),
    };
  if (texts.description === PaymentPendingStatus) {
    const title = I18nService.t('checkOut:orderReceived');
    return { title, description: texts.title || usualPendingText(), isPending: true };
  }
  return isCode(texts.description) ? ConfigHelper.getPaymentErrorMessages(PaymentGeneralError) : texts;
}
