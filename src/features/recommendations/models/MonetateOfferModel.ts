import { flag, model, text } from '#/utils/model';

/** The home screen's offer strip. */
export class MonetateOfferModel extends model('MonetateOfferModel', {
  promo_msg_en: text('promo_msg_en'),
  promo_msg_ar: text('promo_msg_ar'),
  promo_bg_color: text('promo_bg_color'),
  /** Whether the strip leads anywhere. */
  promo_navigation: flag('promo_navigation'),
  promo_link: text('promo_link'),
}) {}
