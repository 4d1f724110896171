import { ConfigHelper } from '#/config/ConfigHelper';
import { programmeText } from '#/features/loyalty/programmeText';
import { PaymentUtils } from '#/features/payment/PaymentUtils';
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
  return texts.description === PaymentPendingStatus
    ? { title: I18nService.t('checkOut:orderReceived'), description: texts.title, isPending: true }
    : texts;
}
