import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { many, model, text } from '#/utils/model';

export class ShippingChargeDetails extends model('ShippingChargeDetails', {
  /** The way of shipping, in the backend's words. */
  key: text('key'),
  storedValue: text('value'),
}) {
  /** An amount has the currency beside it; words such as "Free" stay alone. */
  get value(): string {
    const charge = this.storedValue;
    if (!/^\s*[+-]?\.?\d/.test(charge)) return charge;
    const currency = ConfigHelper.getLocalisedCurrencyCode();
    return I18nService.isRTL ? `${charge} ${currency}` : `${currency} ${charge}`;
  }
}

/** What the brand charges for shipping. */
export class DeliveryData extends model('DeliveryData', {
  shippingChargeDetails: many(() => ShippingChargeDetails, 'shippingChargeDetails'),
}) {}
