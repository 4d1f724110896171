import { ApiClientError } from '#/http/ApiClientError';
import { I18nService } from '#/i18n/I18nService';

/** What a shopper is told about a load that failed. Only the services' own messages are fit to be shown. */
export const failureText = (failure: unknown): string =>
  (failure instanceof ApiClientError && failure.message) || I18nService.t('common:genericError');
