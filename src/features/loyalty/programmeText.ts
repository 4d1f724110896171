import { isCode } from '#/http/technicalTexts';
import { I18nService } from '#/i18n/I18nService';
import type { LoyaltyInfo } from '../cart/models/LoyaltyInfo';
import { LoyaltyUtils } from './LoyaltyUtils';

/** The configuration gives a code back when it has no words for it. That is nothing to show a shopper. */
export const programmeText = {
  of: (message: string, otherwise: string = I18nService.t('common:genericError')): string =>
    isCode(message) ? otherwise : message,

  /** Why the points that were asked for are not spent. */
  ofPoints(message: string, { loyaltyID, minRedeemablePoints: least }: LoyaltyInfo): string {
    if (message === 'loyalty.not.enough.points')
      return I18nService.t('checkOut:balanceExceeds', { loyaltyId: LoyaltyUtils.getLoyaltyId(loyaltyID) });
    if (message === 'loyalty.minimum.points.to.redeem')
      return I18nService.t('checkOut:leastPoints', {
        least,
        loyaltyText: LoyaltyUtils.getLoyaltyText(loyaltyID, least),
      });
    return programmeText.of(message);
  },
};
