import { many, model, one, required, text } from '#/utils/model';
import { PaymentMode } from './PaymentMode';
import { Region } from './Region';

/** Where a pincode lies, and what is served there. */
export class Pincode extends model('Pincode', {
  city: required(text('city')),
  deliveryEstimate: required(text('deliveryEstimate')),
  deliveryEstimateMessage: required(text('deliveryEstimateMsg')),
  paymentModes: required(many(() => PaymentMode, 'paymentModes')),
  pincode: required(text('pincode')),
  state: required(one(() => Region, 'state')),
}) {
  get stateName(): string {
    return this.state.name;
  }
  get stateIsoCode(): string {
    return this.state.isoCode;
  }
  get countryIsoCode(): string {
    return this.state.countryIsoCode;
  }
}
