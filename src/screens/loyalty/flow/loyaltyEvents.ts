import { AnalyticsActions } from '#/events/AnalyticsActions';
import { GA } from '#/events/GA';
import { GAActions } from '#/events/GAActions';
import { GACustomDimensionKey as Key } from '#/events/GACustomDimensionKey';
import { GACustomDimensionValue as Value } from '#/events/GACustomDimensionValue';
import { GALabel } from '#/events/GALabel';
import { PostHogEventSubType } from '#/events/PostHogEventSubType';
import type { Loyalty } from '#/models/Loyalty';
import type { Profile } from '#/models/Profile';
import type { LoyaltySource } from './LoyaltySource';

const labels: Partial<Record<LoyaltySource, string>> = {
  createAccount: GALabel.loyaltyCreateAccount,
  createAccountContinue: GALabel.loyaltyCreateAccount,
  linkAccountWithCard: GALabel.loyaltyLinkCard,
  linkAccountWithMobile: GALabel.loyaltyLinkPhone,
  verifyOTP: GALabel.continue,
  resendOTP: GALabel.resend,
  claimAccount: GALabel.confirm,
  tryAnotherNumber: GALabel.tryAnotherNumber,
  tryAnotherCard: GALabel.tryAnotherCard,
  contactUs: GALabel.contactUs,
  help: GALabel.help,
  close: GALabel.cancel,
};

const yesOrNo = (fact: boolean) => (fact ? Value.yes : Value.no);
const dimension = (key: string, value?: string) =>
  value ? [AnalyticsActions.setCustomDimension({ key, value })] : [];
const event = (name: string | undefined, eventAction: string, eventLabel?: string) =>
  name ? [AnalyticsActions.trackEvent({ event: name, eventAction, eventLabel })] : [];

/** What the hub's flow reports, each as a list of actions. A screen without a name reports nothing under it. */
export const loyaltyEvents = {
  event,
  screen: (name?: string) => (name ? [AnalyticsActions.trackScreenName({ ga: name, cs: name })] : []),
  clicked: (name: string | undefined, source: LoyaltySource) =>
    labels[source] ? event(name, GAActions.ctaClick, labels[source]) : [],
  failed: (reason?: string) => event(GA.loyalty, GAActions.error, reason),

  /** `linkState` is the record that tells the state, where that is another one. */
  hit: (record?: Loyalty, linkState = record) =>
    record
      ? [
          ...dimension(Key.phoneStatus, record.verifiedUser ? Value.verified : Value.notVerified),
          ...dimension(Key.veloraStatus, linkState?.mapAnalyticsGAState),
        ]
      : [],
  plain: (record?: Loyalty, linkState = record) =>
    record
      ? [
          ...dimension(Key.verifiedPhone, yesOrNo(record.verifiedUser)),
          ...dimension(Key.veloraAccount, linkState?.mapAnalyticsGAState),
        ]
      : [],
  profile: (overview?: Profile['overview']) =>
    overview
      ? [
          ...dimension(Key.phoneProfile, yesOrNo(overview.isUserProfilePhoneVerified)),
          ...dimension(Key.veloraLinkedStatus, overview.userLinkStatusForAnalytics),
          ...dimension(Key.veloraOkToRedeem, overview.loyalty && yesOrNo(overview.loyalty.okToRedeem)),
        ]
      : [],

  joined(record?: Loyalty, profile?: Profile) {
    if (!record || !(record.isAccountCreationInProgress || record.isNewAccount.includes(true))) return [];
    const status = record.isAccountCreationInProgress ? Value.newCreated : record.mapAnalyticsGAState;
    const member = { userEmail: profile?.displayUid, userName: profile?.name };
    return [
      AnalyticsActions.trackVeloraStatusEvent({ type: PostHogEventSubType.account, status, ...member }),
    ];
  },
};
