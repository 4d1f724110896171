import { AlertHelper } from '#/alerts/AlertHelper';
import { I18nService } from '#/i18n/I18nService';

/** What may have been paid is told even while a notice explains the failures of the moment. */
export const tellOfOrder = (title: string, message: string): void =>
  AlertHelper.showAlert(title, message, { text: I18nService.t('common:ok') });

/** For an order that no confirmation tells. */
export function tellOrderNumber(code: string): void {
  const { t } = I18nService;
  tellOfOrder(t('checkOut:orderReceived'), code && t('checkOut:orderNumberText') + code);
}
