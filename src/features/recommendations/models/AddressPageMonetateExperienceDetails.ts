import { flag, model, required, settable } from '#/utils/model';

/** What experiments change in the address form. */
export class AddressPageMonetateExperienceDetails extends model('AddressPageMonetateExperienceDetails', {
  simplifiedAreaSelector: settable(required(flag('simplifiedAreaSelector'))),
  addressLine2: settable(required(flag('addressLine2'))),
  nearbyPlace: settable(required(flag('nearbyPlace'))),
}) {}
