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
import { lineRule } from '../forms/lineRule';
import { AddressUtils } from './AddressUtils';
import type { AddressFields } from './addressFields';

const { t } = I18nService;

function getRegionSpecificError(country: string): string {
  if (country === 'ae') return t('myAccount:requiredEmirateMessage');
  return countryFacts(country).code
    ? t('myAccount:requiredCityMessage')
    : t('myAccount:regionValidate', { region: FormUtils.formLabel(country).city });
}

const addressLine = (longest: number, pattern = /./, message = '') =>
  holdsNone(
    lineRule()
      .max(longest, t('common:tooLong', { length: longest }))
      .matches(pattern, { message, excludeEmptyString: true }),
    DisallowedInputCharacters.addressRegex,
  );

function gulfRules(locale: Locale, shown: AddressFields, isShipping: boolean, hasNoStates: boolean) {
  const line2Message = t(AddressUtils.getAddlessLine2ErrorMessage());
  return {
    region: string().required(
      isShipping ? getRegionSpecificError(locale.country) : t('myAccount:selectBillingCountry'),
    ),
    ...(!hasNoStates && {
      regionArea: string().required(t(isShipping ? 'myAccount:areaValidate' : 'common:selectState')),
    }),
    ...(shown.addressLine2 && {
      addressLine2: addressLine(
        locale.line2AddressLength,
        AddressUtils.addressLine2RegExp(),
        line2Message,
      ).required(line2Message),
    }),
    ...(shown.nearbyPlace && {
      nearbyPlaceAddressField: addressLine(
        locale.nearbyPlaceLength,
        AddressUtils.nearbyPlaceFieldRegExp(),
        t(AddressUtils.getNearbyPlaceErrorMessage()),
      ),
    }),
  };
}

const indiaRules = (locale: Locale, shown: AddressFields) => ({
  ...(shown.addressLine2 && { addressLine2: addressLine(locale.line2AddressLength) }),
  postalCode: string()
    .length(6, t('myAccount:validatePincodeValue'))
    .required(t('myAccount:validatePincode')),
});

/** The rules of the address form. Their order counts: a field tells its last failing one. */
export const addressSchema = (
  locale: Locale,
  shown: AddressFields,
  isShipping: boolean,
  hasNoStates = false,
) =>
  object({
    fullName: fullNameRule(),
    ...(shown.email && { email: emailRule() }),
    ...(shown.cellphone && { cellphone: mobileNumberRule(locale) }),
    addressLine1: addressLine(Infinity, FormUtils.addressRegex, t('myAccount:addressRegxValidator')).required(
      t('myAccount:addressLine1Validate'),
    ),
    ...(locale.isRegionGCC ? gulfRules(locale, shown, isShipping, hasNoStates) : indiaRules(locale, shown)),
  });
