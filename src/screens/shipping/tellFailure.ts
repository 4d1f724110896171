import { AlertHelper } from '#/alerts/AlertHelper';
import { I18nService } from '#/i18n/I18nService';

export const tellFailure = (message?: string): void =>
  AlertHelper.error({ title: '', message: message || I18nService.t('common:genericError') });
