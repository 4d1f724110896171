import { ShopperTurns } from '../ShopperTurns';
import { answerChecks, type LoyaltyOperation } from './answerChecks';
import type { LoyaltyAnswer, LoyaltyVersion } from './LoyaltyAnswer';
import { LoyaltyRepository as Repository } from './LoyaltyRepository';
import { loyaltyCall } from './loyaltyCall';

const { query, form, level } = loyaltyCall;
const full = { fields: 'FULL' };
/** A link that is undone late would take the next one with it. */
const linkTurns = new ShopperTurns();

const checked = (operation: LoyaltyOperation, version: LoyaltyVersion, answer: LoyaltyAnswer) =>
  version === 'v3'
    ? answerChecks.handleV3LoyaltyResponse(answer)
    : answerChecks.handleLoyaltyResponse(answer, operation);

/** The steps of linking, claiming and creating a programme account. A refusal fails with the shopper's text. */
export const LoyaltyService = {
  ...answerChecks,

  getCountryRegions: async () => Repository.getCountryRegions(await query()),

  getLoyaltyForUser: async (version?: LoyaltyVersion) =>
    Repository.getLoyaltyForUser(await form(level(version), version)),

  /** `type` tells a card number from a mobile number. */
  async linkLoyaltyCard(cardOrMobileNumber: string, type: 'CN' | 'MN', version: LoyaltyVersion = 'v2') {
    const fields = { cardOrMobileNumber, ...level(version) };
    const request = await (version === 'v3'
      ? query({ ...fields, linkType: type }, version)
      : form({ ...fields, tvrType: type }, version));
    const answer = await linkTurns.run(() => Repository.linkLoyaltyCard(request));
    return checked('linkAccount', version, answer);
  },

  unlinkLoyaltyCard: async (version: LoyaltyVersion = 'v2') =>
    checked(
      'unlinkAccount',
      version,
      await linkTurns.run(async () => Repository.unlinkLoyaltyCard(await form(level(version), version))),
    ),

  requestOtp: async (verifyThrough: string, version: LoyaltyVersion = 'v2') =>
    checked(
      'requestOtp',
      version,
      await Repository.requestOtp(await query({ ...full, verifyThrough }, version)),
    ),

  async verifyOtp(verifyThrough: string, otpValue: string, version: LoyaltyVersion = 'v2') {
    const request = await form({ ...full, verifyThrough, otpValue }, version);
    return checked('verifyOtp', version, await Repository.verifyOtp(request));
  },

  async createAccount(fields: Readonly<Record<string, string>>, version: LoyaltyVersion = 'v2') {
    if (version === 'v3')
      return answerChecks.handleV3LoyaltyResponse(
        await Repository.createAccount(await query({ ...full, ...fields }, version)),
      );
    const request = { ...(await query(level(version), version)), data: fields };
    return answerChecks.handleCreateLoyaltyResponse(await Repository.createAccount(request));
  },

  claimAccount: async (version: LoyaltyVersion = 'v3') =>
    checked('claimAccount', version, await Repository.claimAccount(await query(full, version))),

  // These three leave the answer to their callers.
  lookUpLoyaltyAccount: async () => Repository.lookupLoyaltyAccount(await query(full)),
  popupCreateLoyaltyAccount: async () => Repository.popupCreateLoyaltyAccount(await query(full)),
  popupClaimLoyaltyAccount: async () => Repository.popupClaimLoyaltyAccount(await query(full)),
};
