import { AlertHelper } from '#/alerts/AlertHelper';
import { HybrisUtils } from '#/api/HybrisUtils';
import { I18nService } from '#/i18n/I18nService';

/** A toast with the shop's text for this message, and never an empty one. */
export const tellFailure = (message = ''): void =>
  AlertHelper.error({ title: HybrisUtils.apiErrorMessage(message) || I18nService.t('common:genericError') });
