import { ConfigHelper } from '#/config/ConfigHelper';
import { ApiClientError } from '#/http/ApiClientError';
import { I18nService } from '#/i18n/I18nService';
import type { PlainTextKey } from '#/i18n/Translate';
import { LoyaltyMemberLinkingStatus } from '#/models/LoyaltyMemberLinkingStatus';
import { logger } from '#/utils/logger';
import type { LoyaltyAnswer } from './LoyaltyAnswer';

export type LoyaltyOperation = keyof typeof olderTexts;

const texts = (keys: Record<string, PlainTextKey>) => new Map(Object.entries(keys));

const linkTexts = texts({
  'loyalty.partner.unreachable': 'myAccount:loyaltyErrorPartnerUnreachable',
  'loyalty.card.invalid': 'myAccount:loyaltyErrorCardInvalid',
  'loyalty.card.enquiry.limit.exceeded': 'myAccount:loyaltyErrorCardEnquiryLimitExceeded',
  'loyalty.card.inactive': 'myAccount:loyaltyErrorCardInactive',
  'loyalty.exception.unknown': 'myAccount:loyaltyErrorUnknownException',
  'loyalty.account.link.mobile.number.unmatched': 'myAccount:loyaltyErrorAccountMobileNumberUnmatched',
  'loyalty.link.mobile.number.already.used': 'myAccount:loyaltyErrorMobileNumberAlreadyUsed',
});
const tooManyCodes = 'loyalty.otp.request.limit.exceeded';
const verifyTexts = texts({
  'loyalty.otp.expired': 'myAccount:loyaltyErrorVerifyOtpExpired',
  [tooManyCodes]: 'myAccount:loyaltyErrorRequestOtpLimitExceeded',
});
const createTexts = texts({
  account_already_activated: 'myAccount:loyaltyErrorAlreadyLinked',
  'loyalty.partner.unreachable': 'myAccount:loyaltyErrorPartnerUnreachable',
  '18': 'myAccount:loyaltyErrorCreateGlobal',
  '19': 'myAccount:loyaltyErrorCreateGlobal',
  'loyalty.global.error': 'myAccount:loyaltyErrorCreateGlobal',
});

const say = (key: PlainTextKey): string => I18nService.t(key);
const lockedText = (status?: string) =>
  status === LoyaltyMemberLinkingStatus.LockedVerification
    ? say('myAccount:loyaltyErrorCardVerificationLocked')
    : undefined;

const olderTexts = {
  linkAccount({ error, memberLinkingStatus }: LoyaltyAnswer): string {
    if (error?.message === 'loyalty.card.already.linked')
      return I18nService.t('myAccount:loyaltyErrorCardAlreadyLinked', {
        number: ConfigHelper.getCustomerSupportPhoneNumber(),
      });
    const key = linkTexts.get(error?.message ?? '');
    // The rest of the answer is personal.
    if (!key) logger.info(`Loyalty link error: ${JSON.stringify({ error, memberLinkingStatus })}`);
    return say(key ?? 'myAccount:loyaltyErrorDefault');
  },
  unlinkAccount: () => say('myAccount:loyaltyErrorUnlinkFailed'),
  requestOtp: ({ error, memberStatus }: LoyaltyAnswer) =>
    lockedText(memberStatus) ??
    say(
      error?.message === tooManyCodes
        ? 'myAccount:loyaltyErrorRequestOtpLimitExceeded'
        : 'myAccount:loyaltyErrorRequestOtpDefault',
    ),
  verifyOtp: ({ error, memberLinkingStatus }: LoyaltyAnswer) =>
    lockedText(memberLinkingStatus) ??
    say(verifyTexts.get(error?.reason ?? '') ?? 'myAccount:loyaltyErrorVerifyOtpDefault'),
  claimAccount: () => '',
};

function createText(code = ''): string {
  const key = createTexts.get(code);
  if (key) return say(key);
  const isConfigured = code !== '' && Object.hasOwn(ConfigHelper.getApiErrorMessages(), code);
  const configured = isConfigured ? ConfigHelper.getApiErrorMessagesByError(code) : code;
  return configured && configured !== code ? configured : say('myAccount:loyaltyErrorCreateDefault');
}

const olderRefusal = (text: string) =>
  new ApiClientError(
    ConfigHelper.getCountryCode() === 'in' ? text.replace('Velora', 'Torvane Rewards') : text,
  );

/** Each gives the answer back, or throws the shopper's text for the refusal that it holds. */
export const answerChecks = {
  handleLoyaltyResponse(answer: LoyaltyAnswer, operation: LoyaltyOperation): LoyaltyAnswer {
    if (answer.error) throw olderRefusal(olderTexts[operation](answer));
    return answer;
  },
  handleCreateLoyaltyResponse(answer: LoyaltyAnswer): LoyaltyAnswer {
    if (answer.success !== true) throw olderRefusal(createText(answer.error_code));
    return answer;
  },
  /** Screens choose their next step by `details.reason`. */
  handleV3LoyaltyResponse(answer: LoyaltyAnswer): LoyaltyAnswer {
    if (!answer.error) return answer;
    const reason = answer.error.reason || 'loyalty.exception.unknown';
    throw new ApiClientError(ConfigHelper.getLoyaltyApiErrorMessagesByError(reason), { reason });
  },
};
