/*
 * Models the referral offer, with a default for its discount.
 */
import { flag, model, text } from '#/utils/model';

/** What a friend gets on the first order. */
export class ReferralDiscount extends model('ReferralDiscount', {
  discount: text('discount'),
  concept: text('concept'),
  referralEnabled: flag('referralEnabled'),
  signInMessage: text('signInMessage'),
  signUpMessage: text('signUpMessage'),
  socialMediaMessage: text('socialMediaMessage'),
}) {
  /**
   * `||` rather than `??`, so that an empty text also falls back to '10%'.
   */
  get getDiscountPercentage(): string {
    return this.discount || '10%';
  }
}
