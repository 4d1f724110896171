import { object, string } from 'yup';
import { countryFacts } from '#/config/countryFacts';
import { I18nService } from '#/i18n/I18nService';
import type { Locale } from '#/i18n/Locale';
import { emailRule } from '../account/emailRule';
import { fullNameRule } from '../account/fullNameRule';
import { mobileNumberRule } from '../account/mobileNumberRule';
import { DisallowedInputCharacters } from '../forms/DisallowedInputCharacters';
import { FormUtils } from '../forms/FormUtils';
import { holdsNone } from '../forms/holdsNone';
import { AddressUtils } from './AddressUtils';
import type { AddressFields } from './addressFields';

const { t } = I18nService;

function getRegionSpecificError(country: string): string {
  if (country === 'ae') return t('myAccount:requiredEmirateMessage');
  return countryFacts(country).code
    ? t('myAccount:requiredCityMessage')
    : t('myAccount:regionValidate', { region: FormUtils.formLabel(country).city });
}

/** A stored line may hold what cannot be typed here. */
const addressLine = (pattern: RegExp, message: string) =>
  holdsNone(string().matches(pattern, message), DisallowedInputCharacters.addressRegex);

function gulfRules(country: string, shown: AddressFields, isShipping: boolean) {
  const line2Message = t(AddressUtils.getAddlessLine2ErrorMessage());
  return {
    region: string().required(
      isShipping ? getRegionSpecificError(country) : t('myAccount:selectBillingCountry'),
    ),
    regionArea: string().required(t(isShipping ? 'myAccount:areaValidate' : 'common:selectState')),
    ...(shown.addressLine2 && {
      addressLine2: addressLine(AddressUtils.addressLine2RegExp(), line2Message).required(line2Message),
    }),
    ...(shown.nearbyPlace && {
      nearbyPlaceAddressField: string().matches(AddressUtils.nearbyPlaceFieldRegExp(), {
        message: t(AddressUtils.getNearbyPlaceErrorMessage()),
        excludeEmptyString: true,
      }),
    }),
  };
}

const indiaRules = () => ({
  postalCode: string()
    .length(6, t('myAccount:validatePincodeValue'))
    .required(t('myAccount:validatePincode')),
});

/** The rules of the address form. Their order counts: a field tells its last failing one. */
export const addressSchema = (locale: Locale, shown: AddressFields, isShipping: boolean) =>
  object({
    fullName: fullNameRule(),
    ...(shown.email && { email: emailRule() }),
    ...(shown.cellphone && { cellphone: mobileNumberRule(locale) }),
    addressLine1: addressLine(FormUtils.addressRegex, t('myAccount:addressRegxValidator')).required(
      t('myAccount:addressLine1Validate'),
    ),
    ...(locale.isRegionGCC ? gulfRules(locale.country, shown, isShipping) : indiaRules()),
  });
