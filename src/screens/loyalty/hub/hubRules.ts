import type { Loyalty } from '#/models/Loyalty';
import { LoyaltyReason } from '../flow/LoyaltyReason';
import { type LinkFacts, linkingStates } from '../linkingStates';

const afterRefusals = new Map<string | undefined, 'reload' | 'error'>([
  [LoyaltyReason.tooManyCards, 'reload'],
  [LoyaltyReason.tooManyCodes, 'reload'],
  [LoyaltyReason.missingNumber, 'error'],
  [LoyaltyReason.cardInUse, 'error'],
  [LoyaltyReason.numberInUse, 'error'],
]);

export const hubRules = {
  body(record?: Loyalty) {
    const { body } = linkingStates.of(record);
    if (body !== 'found') return body;
    return record && linkingStates.isFree(record) ? 'claim' : 'error';
  },

  successCode: (record?: Loyalty, toLink?: Loyalty): string => record?.message || toLink?.message || '',

  /** What follows an answer whose state differs from the record's. */
  afterAnswer(record: LinkFacts, answer: LinkFacts) {
    const next = linkingStates.of(answer).from.hub;
    // The code screen would ask for a second code, which voids the one that is being typed in here.
    if (next === 'code' && linkingStates.of(record).body === 'code') return undefined;
    // No screen opens for what the hub knew already, but the boxes of a used code must not stay.
    if (next === 'found' && answer.accountEnquiryStatus === record.accountEnquiryStatus) return 'reload';
    return next;
  },

  afterRefusal: (reason?: string) => afterRefusals.get(reason),
};
