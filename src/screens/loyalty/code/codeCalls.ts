import { AlertHelper } from '#/alerts/AlertHelper';
import { LoyaltyService } from '#/features/loyalty/LoyaltyService';
import { I18nService } from '#/i18n/I18nService';
import { LoyaltyReason } from '../flow/LoyaltyReason';
import type { LoyaltyFlow, Refusal } from '../flow/useLoyaltyFlow';

// The programme takes no other channel here, also when the code goes by e-mail.
const requestOtp = () => LoyaltyService.requestOtp('SMS', 'v3');

/** The limit is no toast: the hub explains it. */
const telling = (flow: LoyaltyFlow, first?: () => void) => (refusal: Refusal) => {
  if (refusal.reason === LoyaltyReason.tooManyCodes) return;
  first?.();
  flow.tell(refusal);
};

export const codeCalls = {
  request: (flow: LoyaltyFlow) => flow.send('requestOTP', requestOtp, { refused: telling(flow) }),

  resend: (flow: LoyaltyFlow) =>
    flow.send('resendOTP', requestOtp, {
      answered: () =>
        AlertHelper.success({ title: '', message: I18nService.t('myAccount:otpResendConfrimText') }),
      refused: telling(flow),
    }),

  verify: (flow: LoyaltyFlow, channel: string, code: string, boxes: { empty(): void; startOver(): void }) =>
    flow.send('verifyOTP', () => LoyaltyService.verifyOtp(channel, code, 'v3'), {
      answered: boxes.empty,
      refused: telling(flow, boxes.startOver),
    }),
};
