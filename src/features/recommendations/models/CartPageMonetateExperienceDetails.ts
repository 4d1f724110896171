import { maybe, model, settable } from '#/utils/model';
import { MonetateAppAction } from './MonetateAppAction';
import { MonetateMetadata } from './MonetateMetadata';

/** What experiments change in the basket. */
export class CartPageMonetateExperienceDetails extends model('CartPageMonetateExperienceDetails', {
  checkout: settable(maybe(() => MonetateMetadata, 'checkout')),
  freeShippingCartDetails: settable(maybe(() => MonetateAppAction, 'freeShippingCartDetails')),
}) {}
