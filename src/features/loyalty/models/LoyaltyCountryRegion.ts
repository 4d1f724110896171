import { Country } from '#/models/Country';
import { Region } from '#/models/Region';
import { many, model, one, required } from '#/utils/model';

/** Where members of the programme may live. */
export class LoyaltyCountryRegion extends model('LoyaltyCountryRegion', {
  countries: required(many(() => Country, 'countries')),
  preferredCountry: required(one(() => Country, 'preferredCountry')),
  regions: required(many(() => Region, 'regions')),
}) {}
