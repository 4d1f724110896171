import { AlertHelper } from '#/alerts/AlertHelper';
import { I18nService } from '#/i18n/I18nService';

/** What may have been paid is told even while a notice explains the failures of the moment. */
export const tellOfOrder = (title: string, message: string): void =>
  AlertHelper.showAlert(title, message, { text: I18nService.t('common:ok') });
