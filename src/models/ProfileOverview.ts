import { GACustomDimensionValue } from '#/events/GACustomDimensionValue';
import { flag, maybe, model, text, unset } from '#/utils/model';
import { Loyalty } from './Loyalty';
import { LoyaltyMemberLinkingStatus as Status } from './LoyaltyMemberLinkingStatus';

const linkDimensions: Readonly<Record<string, string>> = {
  [Status.UnLinked]: GACustomDimensionValue.notLinked,
  [Status.AuthorizationPending]: GACustomDimensionValue.notLinked,
  [Status.VerificationPending]: GACustomDimensionValue.notLinked,
  [Status.VerificationCompleted]: GACustomDimensionValue.notLinked,
  [Status.Inactive]: GACustomDimensionValue.notLinked,
  [Status.LockedVerification]: GACustomDimensionValue.notLinked,
  [Status.Locked]: GACustomDimensionValue.notLinked,
  [Status.Linked]: GACustomDimensionValue.linked,
};

export class ProfileOverview extends model('ProfileOverview', {
  customerId: unset(text('customerPK')),
  isEmployee: unset(flag('isEmployee')),
  loyalty: maybe(() => Loyalty, 'loyalty'),
  mobileNumber: text('mobileNumber'),
}) {
  constructor(customerId?: string, isEmployee?: boolean) {
    super({ customerId, isEmployee });
  }
  get isVeloraLinked(): boolean {
    const status = this.loyalty?.memberLinkingStatus;
    return status === Status.Linked || status === Status.JustLinked;
  }
  get userLinkStatusForAnalytics(): string {
    return linkDimensions[this.loyalty?.memberLinkingStatus ?? ''] ?? '';
  }
  get isUserProfilePhoneVerified(): boolean {
    return this.mobileNumber !== '';
  }
}
