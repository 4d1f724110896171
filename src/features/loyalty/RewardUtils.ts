import { I18nService } from '#/i18n/I18nService';
import { Images } from '#/theme/Images';

/** The programme's logo, and what a shopper is told of the points that an order earns. Both follow the region. */
export const RewardUtils = {
  getLogoUrl: (isGcc: boolean) => (isGcc ? Images.veloraIcon : Images.torvaneRewardsIcon),

  /** For a member: one running text, with the link between its two pieces. */
  getLinkedMessage: (isGcc: boolean, loyaltyPoints: number) => ({
    earnedFlag1: I18nService.t(isGcc ? 'checkOut:earnedVeloraFlag1' : 'checkOut:earnedTVRFlag1', {
      loyaltyPoints,
    }),
    earnedFlag2: I18nService.t('checkOut:earnedFlag2'),
    accountLink: I18nService.t(isGcc ? 'checkOut:veloraAccount' : 'checkOut:TVRAccount'),
  }),

  /** For everybody else: a text and a button's title. */
  getEarnedMessage: (isGcc: boolean, loyaltyPoints: number) => ({
    rewardMessageRegular: I18nService.t(isGcc ? 'checkOut:earnedVeloraUnlink' : 'checkOut:earnedTVRUnlink', {
      loyaltyPoints,
    }),
    earnedToLink: I18nService.t(isGcc ? 'checkOut:earnedVeloraLink' : 'checkOut:earnedTVRLink'),
  }),
};
