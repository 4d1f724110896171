import { model, text } from '#/utils/model';
import { LoyaltyMemberLinkingStatus as Status } from './LoyaltyMemberLinkingStatus';

const linked: readonly string[] = [Status.Linked, 'Active'];

/** Whether the customer has an account in the loyalty programme. An order tells no more of it, or nothing. */
export class LoyaltyLink extends model('LoyaltyLink', {
  memberLinkingStatus: text('memberLinkingStatus'),
  memberStatus: text('memberStatus'),
}) {
  get isLinkedToUser(): boolean {
    return linked.includes(this.memberLinkingStatus) || linked.includes(this.memberStatus);
  }
}
