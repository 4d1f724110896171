import { AccountEnquiryStatus } from '#/models/AccountEnquiryStatus';
import { LoyaltyMemberLinkingStatus as Status } from '#/models/LoyaltyMemberLinkingStatus';

/** "found" is the claim or the error, by what the programme found behind the code. */
type Next = 'reload' | 'code' | 'found' | 'hub' | 'back';

interface LinkingState {
  /** What the hub shows for the customer's record. */
  readonly body: 'landing' | 'code' | 'found' | 'card' | 'confirmation' | 'error';
  /** The same for the older landing. */
  readonly older: 'invitation' | 'card' | 'confirmation' | 'error';
  /** Where an answer in this state leads from each screen; one that is not named stays. */
  readonly from: Partial<Record<'hub' | 'code' | 'found' | 'create', Next>>;
  /** How the keys of its error's title and description begin. */
  readonly texts?:
    | `loyaltyCard${'LockedVerification' | 'LockedEntry' | 'Inactive' | 'Blocked'}Error`
    | 'veloraCreationInProgress';
}

const ended = { hub: 'reload', code: 'hub' } as const;
const joined = { ...ended, found: 'hub', create: 'back' } as const;
const barred = { body: 'error', older: 'error', from: ended } as const;

const states = new Map<string, LinkingState>([
  [Status.UnLinked, { body: 'landing', older: 'invitation', from: ended }],
  [Status.AuthorizationPending, { body: 'code', older: 'invitation', from: { hub: 'code', create: 'code' } }],
  [Status.VerificationPending, { body: 'code', older: 'invitation', from: { hub: 'code' } }],
  [
    Status.VerificationCompleted,
    { body: 'found', older: 'invitation', from: { hub: 'found', code: 'found' } },
  ],
  [Status.Linked, { body: 'card', older: 'card', from: joined }],
  [Status.JustLinked, { body: 'confirmation', older: 'confirmation', from: joined }],
  [
    Status.AccountCreationInProgress,
    { body: 'error', older: 'invitation', from: joined, texts: 'veloraCreationInProgress' },
  ],
  [Status.LockedVerification, { ...barred, texts: 'loyaltyCardLockedVerificationError' }],
  [Status.Locked, { ...barred, texts: 'loyaltyCardLockedEntryError' }],
  [Status.Inactive, { ...barred, texts: 'loyaltyCardInactiveError' }],
  [Status.Blocked, { ...barred, texts: 'loyaltyCardBlockedError' }],
]);
const unknown: LinkingState = { body: 'error', older: 'invitation', from: {} };

/** A record, or an answer as it came. */
export interface LinkFacts {
  readonly memberLinkingStatus?: string;
  readonly accountEnquiryStatus?: string;
}

/** Every state of the link between a customer and the programme, and what it leads to. */
export const linkingStates = {
  of: (facts?: LinkFacts): LinkingState => states.get(facts?.memberLinkingStatus ?? '') ?? unknown,
  isFree: (facts: LinkFacts): boolean => facts.accountEnquiryStatus === AccountEnquiryStatus.UnLinkedAccount,
  /** The account is the customer's, or about to be: no way out of a screen may unlink it. */
  hasJoined: (facts?: LinkFacts): boolean => linkingStates.of(facts).from === joined,
};
