import { I18nService } from '#/i18n/I18nService';

/** What a screen reader calls a size or a colour: that it is sold out is only drawn. */
export const choiceName = (name: string, isSoldOut: boolean): string =>
  isSoldOut ? `${name}, ${I18nService.t('discovery:soldOut')}` : name;
