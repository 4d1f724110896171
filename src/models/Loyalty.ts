import { GACustomDimensionValue } from '#/events/GACustomDimensionValue';
import { flag, model, number, required, text } from '#/utils/model';
import { StringUtils } from '#/utils/StringUtils';
import { AccountEnquiryStatus } from './AccountEnquiryStatus';
import { LoyaltyLink } from './LoyaltyLink';
import { LoyaltyMemberLinkingStatus as Status } from './LoyaltyMemberLinkingStatus';

const createdMessages = ['loyalty.sso.create.success', 'loyalty.sso.create.success.mobile.update.ecomm'];
const linkedMessages = [
  'loyalty.sso.link.success',
  'loyalty.sso.link.success.mobile.update.ecomm',
  'loyalty.sso.link.success.mobile.update.velora',
];
const halfLinked: readonly string[] = [
  Status.AuthorizationPending,
  Status.VerificationPending,
  Status.VerificationCompleted,
];

const enquiryDimensions: Readonly<Record<string, string>> = {
  [AccountEnquiryStatus.UnLinkedAccount]: GACustomDimensionValue.found,
  [AccountEnquiryStatus.LinkedAccount]: GACustomDimensionValue.linkedWithAnother,
  [AccountEnquiryStatus.NoAccount]: GACustomDimensionValue.notFound,
};
const statusDimensions: Readonly<Record<string, string>> = {
  [Status.AuthorizationPending]: GACustomDimensionValue.authorizationPending,
  [Status.VerificationPending]: GACustomDimensionValue.verificationPending,
  [Status.LockedVerification]: GACustomDimensionValue.blocked,
  [Status.Locked]: GACustomDimensionValue.blocked,
  [Status.Blocked]: GACustomDimensionValue.blocked,
  [Status.Inactive]: GACustomDimensionValue.inactive,
  [Status.AccountCreationInProgress]: GACustomDimensionValue.notFound,
};

const fields = {
  active: flag('active'),
  cardNumber: text('cardNumber'),
  displayName: text('displayName'),
  emailId: text('emailID'),
  expiringDate: text('expiringDate'),
  expiringPoints: number('expiringPoints'),
  firstName: text('firstName'),
  message: text('message'),
  mobileNumber: text('mobileNumber'),
  okToAccrue: required(flag('okToAccrue')),
  okToRedeem: required(flag('okToRedeem')),
  pendingPoints: number('pendingPoints'),
  pointsAvailable: number('pointsAvailable'),
  result: required(flag('result')),
  resultCode: text('resultCode'),
  scbCard: required(flag('scbCard')),
  tierStatus: text('tierStatus'),
  accountEnquiryStatus: text('accountEnquiryStatus'),
  verifiedUser: flag('verifiedUser'),
  loyaltyLinkingMode: text('loyaltyLinkingMode'),
  loyaltyVerificationMode: text('loyaltyVerificationMode'),
};

/** The customer's account in the loyalty programme, as the commerce backend reports it. */
export class Loyalty extends model('Loyalty', fields, LoyaltyLink) {
  get cardNumberFormatted(): string {
    return StringUtils.formatLoyaltyCardNumber(this.cardNumber);
  }
  get pointsAvailableFormatted(): string {
    return this.pointsAvailable.toLocaleString();
  }
  get isGoldTier(): boolean {
    return this.tierStatus === 'Gold';
  }
  /** A link is half done: screens offer a close that unlinks. */
  get showClose(): boolean {
    return halfLinked.includes(this.memberLinkingStatus);
  }
  get isAccountCreationInProgress(): boolean {
    return this.memberLinkingStatus === Status.AccountCreationInProgress;
  }
  get canLookUpLoyaltyAccount(): boolean {
    return this.memberLinkingStatus === Status.UnLinked || this.showClose;
  }
  /** Was the account just created? And was one that existed before just linked? */
  get isNewAccount(): readonly [boolean, boolean] {
    const isLinked = this.memberLinkingStatus === Status.Linked;
    return [
      isLinked && createdMessages.includes(this.message),
      isLinked && linkedMessages.includes(this.message),
    ];
  }
  /** The link state as a custom dimension. */
  get mapAnalyticsGAState(): string {
    switch (this.memberLinkingStatus) {
      case Status.UnLinked:
        return enquiryDimensions[this.accountEnquiryStatus] ?? GACustomDimensionValue.notFound;
      case Status.VerificationCompleted:
        return enquiryDimensions[this.accountEnquiryStatus] ?? '';
      case Status.Linked:
        return this.isNewAccount[0] ? GACustomDimensionValue.newCreated : GACustomDimensionValue.linked;
      default:
        return statusDimensions[this.memberLinkingStatus] ?? '';
    }
  }
}
