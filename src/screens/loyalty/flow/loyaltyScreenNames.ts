import { GA } from '#/events/GA';
import { AccountEnquiryStatus } from '#/models/AccountEnquiryStatus';
import type { Loyalty } from '#/models/Loyalty';
import { linkingStates } from '../linkingStates';
import { LoyaltyReason } from './LoyaltyReason';

const ofReasons = new Map<string, string>([
  [LoyaltyReason.missingNumber, GA.loyaltyAccountInfoMissing],
  [LoyaltyReason.cardInUse, GA.loyaltyCardNoAlreadyInUse],
  [LoyaltyReason.numberInUse, GA.loyaltymobileNoAlreadyInUse],
]);

const code = (record?: Loyalty) =>
  record && (record.loyaltyVerificationMode === 'EMAIL' ? GA.loyaltyEmailOtpPage : GA.loyaltyPhoneOtpPage);

function error(record?: Loyalty, reason?: string): string | undefined {
  if (reason) return ofReasons.get(reason) ?? GA.loyaltyError;
  if (!record) return undefined;
  if (linkingStates.of(record).body !== 'found') return GA.loyaltyError;
  if (record.accountEnquiryStatus === AccountEnquiryStatus.NoAccount)
    return GA.loyaltyErrorAccountDoesNotExist;
  if (record.accountEnquiryStatus !== AccountEnquiryStatus.LinkedAccount) return GA.loyaltyError;
  return record.loyaltyLinkingMode === 'CARD' ? GA.loyaltyCardNoAlreadyInUse : GA.loyaltymobileNoAlreadyInUse;
}

function hub(record: Loyalty | undefined, successCode: string): string | undefined {
  if (!record) return undefined;
  const { body } = linkingStates.of(record);
  if (record.isAccountCreationInProgress) return GA.loyaltyNewSuccessLandingPage;
  if (body === 'landing' || body === 'card')
    return successCode ? GA.loyaltyNewSuccessLandingPage : GA.loyaltyNewLandingPage;
  if (body === 'code') return code(record);
  return body === 'found' && linkingStates.isFree(record) ? GA.loyaltyClaimPage : error(record);
}

/** What the analytics call each screen of the flow; nothing while it has no record. */
export const loyaltyScreenNames = { hub, code, error };
