import { maybe, model, settable } from '#/utils/model';
import { MonetateFodelModel } from './MonetateFodelModel';

/** What experiments change on the shipping step. */
export class ShippingPageExperienceDetails extends model('ShippingPageExperienceDetails', {
  fodelUiVariantDetails: settable(maybe(() => MonetateFodelModel, 'fodelUiVariantDetails')),
}) {}
