import type { ImageSourcePropType } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import { comma } from '#/i18n/comma';
import { I18nService } from '#/i18n/I18nService';
import { isolated } from '#/i18n/isolated';
import type { Address } from '#/models/Address';
import { Images } from '#/theme/Images';
import { FormUtils } from '../forms/FormUtils';

/** The number that a country's addressing scheme gives a building. */
const buildingNumbers = {
  ae: { pattern: /^[0-9]{10}$/, message: 'myAccount:makaniValidationMessage', help: 'makaniToolTipImage' },
  kw: { pattern: /^[0-9]{8}$/, message: 'myAccount:paciValidationMessage', help: 'paciToolTipImage' },
  sa: { pattern: /^([0-9]{5}){1,2}$/, message: 'myAccount:nearbyPlaceValidationMessage', help: undefined },
} as const;

const country = () => ConfigHelper.getCountryCode().toLowerCase();
const isQatar = () => country() === 'qa';
const buildingNumber = () => Object.entries(buildingNumbers).find(([code]) => code === country())?.[1];

/** What the shopper's country asks of an address, and how one is written out. */
export const AddressUtils = {
  getToolTipImage(): ImageSourcePropType | '' {
    const help = buildingNumber()?.help;
    return help ? Images[ConfigHelper.isEnglishLanguage() ? help : (`${help}Ar` as const)] : '';
  },
  shouldShowNearbyPlaceToolTop: (): boolean => !!buildingNumber()?.help,
  /** Also where only the checkout asks for it, once an address holds one. India's hold none. */
  shouldShowNearbyPlaceFieldInMyAccount: (saved?: Address): boolean =>
    !!buildingNumber() || (country() !== 'in' && !!saved?.nearbyPlace),
  nearbyPlaceFieldRegExp: (): RegExp => buildingNumber()?.pattern ?? FormUtils.addressRegex,
  getNearbyPlaceErrorMessage: () => buildingNumber()?.message ?? ('myAccount:addressRegxValidator' as const),

  isAddressLine2Enabled: isQatar,
  addressLine2InputType: () => (isQatar() ? 'number' : 'default'),
  addressLine2RegExp: (): RegExp => (isQatar() ? /^[0-9]{3,5}$/ : FormUtils.addressRegex),
  getAddlessLine2ErrorMessage: () =>
    isQatar() ? 'myAccount:addressLine2RegxValidator' : 'myAccount:addressRegxValidator',

  /** Each part keeps its own direction: in Arabic a Latin street stands above Arabic names. */
  formattedAddressToDisplay({ addressLine1, addressLine2, nearbyPlace, ...address }: Address) {
    const town = country() === 'in' ? `${address.town} ${address.postalCode}`.trim() : '';
    const places = [town, address.region?.name, address.area?.name, address.country?.name];
    const { t, isRTL } = I18nService;
    const list = places.flatMap((place) => (place ? [isolated(place)] : [])).join(`${comma()} `);
    return [
      isolated(addressLine1),
      addressLine2 && isolated(t('myAccount:line2PlaceText', { value: addressLine2 })),
      // Read from the right, also below a Latin line, which would turn the whole text.
      list && isRTL ? `\u2067${list}\u2069` : list,
      nearbyPlace && t('myAccount:addessIdPlaceText', { value: nearbyPlace }),
    ]
      .filter(Boolean)
      .join('\n');
  },
};
