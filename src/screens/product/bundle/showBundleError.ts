import { AlertHelper } from '#/alerts/AlertHelper';
import { I18nService } from '#/i18n/I18nService';
import { ConceptUtils } from '#/theme/ConceptUtils';

/** A dialog, as a toast would lie under the open bundle. */
export const showBundleError = (key: Parameters<typeof I18nService.t>[0]): void =>
  AlertHelper.inform(ConceptUtils.getLocalizedConceptName(), I18nService.t(key));
