import { StoreProviderService } from '#/events/StoreProviderService';
import { noConnectionText } from '#/http/noConnectionText';
import { I18nService } from '#/i18n/I18nService';

/** What the shopper is told when no service has said why: the missing line, if that is it. */
export const unexplainedFailure = (): string =>
  StoreProviderService.isNetworkConnected() ? I18nService.t('common:genericError') : noConnectionText();
