/*
 * Composes the referral invitation and hands it to the device's sharing.
 */
import { AlertHelper } from '#/alerts/AlertHelper';
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { shareText } from '#/platform/device/shareText';
import type { ReferralDiscount } from './models/ReferralDiscount';

export const ReferralUtils = {
  onShareClicked: ({ message }: { readonly message: string }): Promise<void> => shareText(message),

  /** Offers the invitation with the shopper's own link to other apps, and tells when that fails. */
  async invite(referralLink: string, discount?: ReferralDiscount): Promise<void> {
    // Without a discount model the offer is left blank, whereas a model without a discount text
    // still yields '10%'. The link follows the translated text directly, with no separator added.
    const invitation = I18nService.t('myAccount:referralTxtShareMessage', {
      offer: discount?.getDiscountPercentage ?? '',
      concept: ConfigHelper.getConcept().toUpperCase(),
    });
    // A failed share is turned into an alert here, so the caller of `invite` gets no rejection
    // from it.
    await ReferralUtils.onShareClicked({ message: invitation + referralLink }).catch(({ message }: Error) =>
      AlertHelper.error({ title: message }),
    );
  },
};
