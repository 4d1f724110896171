import { I18nService } from './I18nService';

export const comma = (): string => (I18nService.isRTL ? '،' : ',');
