import { I18nService } from '#/i18n/I18nService';
import type { LoyaltyInfo } from '../cart/models/LoyaltyInfo';
import { loyaltyPopUps } from './loyaltyPopUps';

const isOlderProgramme = (loyaltyID: string) => loyaltyID === 'rewards';

function getBurnPoints(
  { minRedeemablePoints: least, maxRedeemablePoints: most }: LoyaltyInfo,
  value = 0,
): number {
  if (value >= 1 && value < least) return Math.round(least);
  return Math.round(value < most && most - value < 1 ? most : value);
}

export const LoyaltyUtils = {
  ...loyaltyPopUps,

  /** The programme's name. */
  getLoyaltyId: (loyaltyID: string): string =>
    I18nService.t(isOlderProgramme(loyaltyID) ? 'myAccount:torvaneRewards' : 'checkOut:veloras'),
  /** The programme's word for its points, or for so many of them. */
  getLoyaltyText(loyaltyID: string, count = 0): string {
    const [one, many] = isOlderProgramme(loyaltyID)
      ? (['checkOut:point', 'checkOut:points'] as const)
      : (['checkOut:velora', 'checkOut:veloras'] as const);
    return I18nService.t(count === 1 ? one : many);
  },

  /** The points at a position of the slider, which snaps to the least and the most that can be spent. */
  getBurnPoints,
  getBurnValue: (info: LoyaltyInfo, value?: number): number => info.worthOf(getBurnPoints(info, value)),

  /** Whether paying with points is offered. */
  shouldShowLoyaltyInfo: (info?: LoyaltyInfo): boolean =>
    !!info?.isEligibleToBurn &&
    info.isEnabled &&
    info.maxRedeemablePoints > 0 &&
    info.totalAvailablePoints >= info.minPointsForSlider,
};
