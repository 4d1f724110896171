import { AccountEnquiryStatus as Enquiry } from '#/models/AccountEnquiryStatus';
import type { Loyalty } from '#/models/Loyalty';
import { LoyaltyReason } from '../flow/LoyaltyReason';
import { linkingStates } from '../linkingStates';

const contactUs = { title: 'contact_us', source: 'contactUs' } as const;
const anotherCard = { title: 'tryAnotherCard', source: 'tryAnotherCard' } as const;
const anotherNumber = { title: 'tryAnotherNumber', source: 'tryAnotherNumber' } as const;
const create = { title: 'createVeloraAccount', source: 'createAccount' } as const;
const goBack = { title: 'goBackToMyAccount', source: 'goBack' } as const;

const unreachable = { texts: 'loyaltyUnreachableError', buttons: [contactUs] } as const;
const cardInUse = { texts: 'veloraCardNumberErrorAlreadyInUse', buttons: [contactUs, anotherCard] } as const;
const numberInUse = {
  texts: 'veloraMobileNumberErrorAlreadyInUse',
  buttons: [anotherNumber, contactUs],
} as const;
const ownNumberInUse = { texts: 'veloraMobileNumberInUse', buttons: [contactUs] } as const;
const noAccount = { texts: 'veloraMobileNumberErrorDoesNotExist', buttons: [create, anotherNumber] } as const;
const missingNumber = {
  texts: 'veloraInfoMissingError',
  buttons: [contactUs, { ...anotherNumber, title: 'tryAnotherCard' }, create],
} as const;

function ofReason(reason: string) {
  if (reason === LoyaltyReason.missingNumber) return missingNumber;
  if (reason === LoyaltyReason.cardInUse) return cardInUse;
  return reason === LoyaltyReason.numberInUse ? numberInUse : unreachable;
}

function ofRecord(record: Loyalty) {
  const { body, texts } = linkingStates.of(record);
  if (texts) return { texts, buttons: [record.isAccountCreationInProgress ? goBack : contactUs] };
  const isTaken = record.accountEnquiryStatus === Enquiry.LinkedAccount;
  if (body === 'landing' && isTaken) return ownNumberInUse;
  if (body !== 'found') return unreachable;
  if (isTaken) return record.loyaltyLinkingMode === 'CARD' ? cardInUse : numberInUse;
  return record.accountEnquiryStatus === Enquiry.NoAccount ? noAccount : unreachable;
}

/** Why linking cannot go on (the beginning of two text keys), and the ways on in their order. */
export function getErrorDetails(record?: Loyalty, reason?: string) {
  if (reason) return ofReason(reason);
  return record ? ofRecord(record) : unreachable;
}
