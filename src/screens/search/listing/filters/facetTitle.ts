import { I18nService } from '#/i18n/I18nService';

/** The app's own word for a facet, where it has one. */
export const facetTitle = (title: string): string => I18nService.find(`discovery:${title}`) ?? title;
