import { AlertHelper } from '#/alerts/AlertHelper';
import { I18nService } from '#/i18n/I18nService';

/** The usual word that it worked, which reaches shoppers wherever they are by now. */
export const tellAdded = () =>
  AlertHelper.success({ message: I18nService.t('discovery:addToBasketSuccessMessage') });
