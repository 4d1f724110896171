import { I18nService } from '#/i18n/I18nService';
import type { LoyaltyInfo } from '../models/LoyaltyInfo';

export const voucherTitle = ({ name }: { readonly name: string }): string => name || 'PROMOCODE';

export const loyaltySavingTitle = ({ loyaltyID }: LoyaltyInfo): string =>
  I18nService.t(loyaltyID === 'velora' ? 'checkOut:veloraSaving' : 'checkOut:torvaneSaving');
