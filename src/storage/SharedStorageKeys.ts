import { storeOS } from '#/platform/stores/storeOS';

const isIOS = storeOS() === 'ios';

/** The app group's keys, as the sibling apps of the same platform write them. */
export const SharedStorageKeys = {
  TOKEN: 'token',
  LOCALE: 'locale',
  CART_CODE: isIOS ? 'cart_code' : 'REGISTERCARTID',
  CART_GUID: isIOS ? 'cart_guid' : 'REGISTERCARTGUID',
  ANDROID_GUEST_CARTID: 'ANONYMOUSCARTID',
  USER_SELECTED_LANGUAGE: isIOS ? 'user_selected_language' : 'selected_lang',
  USER_SELECTED_COUNTRY_CODE: isIOS ? 'user_selected_country_code' : 'country_opted',
} as const;
