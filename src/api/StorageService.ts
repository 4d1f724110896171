/*
 * Keeps sign-in, basket ids, country and language in local storage and in step with entries shared
 * with sibling apps. On loading, loadKeyChainData settles the group's ties, then takes over the
 * shared country, token and basket in that order, or falls back to defaults when no shared country
 * exists. Saving runs the other way: setUserTokenToKeyChain writes the sign-in entries and the
 * locale, then raises the changed flag, which checkAppRefresh consults. The two booleans on the
 * object last for the run; isCountrySharingSupport decides where the language load finds its
 * country, so takeOver must set it first.
 */
import { ConfigHelper } from '#/config/ConfigHelper';
import { changesServer } from '#/config/changesServer';
import { COUNTRY } from '#/config/countryFacts';
import type { LocaleRecord } from '#/config/language';
import { GACustomDimensionValue } from '#/events/GACustomDimensionValue';
import { UserTypes } from '#/http/HybrisConstants';
import type { Locale } from '#/i18n/Locale';
import { LocaleService } from '#/i18n/LocaleService';
import { forgetWebPages } from '#/platform/device/forgetWebPages';
import { platformOS } from '#/platform/device/platformOS';
import { ownName } from '#/platform/stores/ownName';
import { storeOS } from '#/platform/stores/storeOS';
import { CartIdStorage } from '#/storage/CartIdStorage';
import { FirstRunKeys } from '#/storage/FirstRunKeys';
import { KeychainStorage } from '#/storage/KeychainStorage';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { SharedStorage } from '#/storage/SharedStorage';
import { SharedStorageKeys } from '#/storage/SharedStorageKeys';
import { raiseStateChanged } from '#/storage/stateChangedFlag';
import { logger } from '#/utils/logger';
import { groupTies } from './groupTies';
import { signInEntries } from './signInEntries';
import { signInTurns } from './signInTurns';
import { isCustomer, type UserTokenRecord } from './UserTokenRecord';

const { keys } = KeychainStorage;
const isAndroid = platformOS() === 'android';

const signInKinds: Readonly<Record<string, string>> = {
  USER_TS: GACustomDimensionValue.tvs,
  USER_FB: GACustomDimensionValue.fb,
  USER_AL: GACustomDimensionValue.apple,
};

/**
 * A missing entry becomes '', so callers can test for absence by truthiness.
 */
const sharedText = async (key: string): Promise<string> => String((await SharedStorage.get(key)) ?? '');
const secureText = async (key: string): Promise<string> => (await KeychainStorage.get(key)) ?? '';

/**
 * Falls back to the configured default, whereas getSharedLocale falls back to the language from
 * getLanguage.
 */
async function sharedLanguage(): Promise<string> {
  const shared = await sharedText(SharedStorageKeys.USER_SELECTED_LANGUAGE);
  return ConfigHelper.isLanguageOffered(shared) ? shared : ConfigHelper.getDefaultLanguage();
}

/** Without it the other apps go on as before; that is no reason for this one to stop. */
const notToldOthers = (error: unknown) => logger.warn('The sibling apps could not be told', error);

/** Builds for India and Bahrain know no other country. */
const onlyCountry = (region: string): string | undefined =>
  [COUNTRY.IN, COUNTRY.BH].find((code) => code === region.toLowerCase());

const isGulf = async (): Promise<boolean> => (await LocaleService.getLocaleHelper()).isRegionGCC;

/**
 * Only a guest in the Android store has a separate entry; elsewhere guest and customer use
 * CART_GUID. Reading, writing and removing must pass the same isRegistered, or they touch
 * different entries.
 */
const guidKey = (isRegistered: boolean): string =>
  storeOS() === 'android' && !isRegistered
    ? SharedStorageKeys.ANDROID_GUEST_CARTID
    : SharedStorageKeys.CART_GUID;

/**
 * This is the app's local copy, which may differ from the keychain until
 * loadAccessTokenFromKeychain has run. isSignedIn relies on it, while isLoggedInUser asks the
 * keychain.
 */
const storedRecord = () => LocalStorage.get<UserTokenRecord>(LocalStorageKeys.TOKEN);
const isSignedIn = async (): Promise<boolean> => isCustomer(await storedRecord());
/** The siblings' sign-ins keep an address as it was typed. */
const isSamePerson = (one?: UserTokenRecord, other?: UserTokenRecord): boolean =>
  String(one?.username).toLowerCase() === String(other?.username).toLowerCase();

/**
 * Worked out on each call, because the app may leave the group during a run.
 */
const sharesBaskets = (): boolean => ConfigHelper.isSupportUniversalBasket && !SharedStorage.hasLeft();

/** Keeps sign-in, basket, country and language on the phone, in step with the group's other apps. */
export const StorageService = {
  /** Whether this run took its country over from the other apps. */
  isCountrySharingSupport: false,
  /** Whether another app has signed the customer in, and merged the guest's basket that all of them share. */
  isBasketMergedElsewhere: false,

  /** Takes over what the other apps left; their state wins over this app's own. */
  async loadKeyChainData(): Promise<void> {
    await signInTurns.run(() => groupTies.settle(true));
    // What cannot be read may be there all the same.
    if (KeychainStorage.hasFailed()) return;
    // Taken before the branches below replace or clear the local token; noteDeparture needs it at
    // the end to see who was there.
    const before = await storedRecord();
    // Must come before the shared country is read: what it publishes can lead into takeOver
    // instead of the reset below.
    if (await LocalStorage.get(FirstRunKeys.countryChosen)) await publishUnshared();
    const shared = await StorageService.getSharedCountryCode();
    const stored = await LocaleService.getCountry();
    if (shared) await takeOver(shared, stored);
    else {
      // No shared country means a fresh start: the flag, the guest basket, the sign-in entries and
      // the local user data all go.
      await StorageService.clearApplicationStateChangedFlag();
      await StorageService.clearCart(false);
      await StorageService.setDefaultStorage();
      await StorageService.userTokenClear();
    }
    await StorageService.loadLanguageFromKeychain();
    await noteDeparture(before);
  },

  async loadAccessTokenFromKeychain(): Promise<void> {
    try {
      const record = await signInEntries.read();
      // A failed read shows in this flag, not necessarily as an exception. Without the check, a
      // record from such a read would replace the local token.
      if (KeychainStorage.hasFailed()) return;
      const before = await storedRecord();
      await LocalStorage.set(LocalStorageKeys.TOKEN, record);
      // Two records without a username also count as the same person, as both compare as
      // 'undefined'.
      if (!isSamePerson(before, record)) await followShopper(before, record);
    } catch {
      // The next token refresh signs in as a guest.
    }
  },

  async loadCountryCode(): Promise<void> {
    const locale = await LocaleService.getLocaleHelper();
    const shared = await StorageService.getSharedCountryCode();
    if (shared) await StorageService.saveUserCountryCode(shared, locale);
    else await StorageService.setDefaultStorage();
  },

  async loadLanguageFromKeychain(): Promise<void> {
    await LocaleService.setLocale({
      language: await sharedLanguage(),
      country: StorageService.isCountrySharingSupport
        ? await StorageService.getSharedCountryCode()
        : await LocaleService.getCountry(),
    });
  },

  // Needs the new token in local storage first, since isSignedIn picks the entry the guid is read
  // from. Missing entries are passed on as ''.
  async loadCartFromKeyChain(): Promise<void> {
    if (!sharesBaskets() || !(await isGulf())) return;
    const isRegistered = await isSignedIn();
    const guid = await sharedText(guidKey(isRegistered));
    const code = await sharedText(SharedStorageKeys.CART_CODE);
    await CartIdStorage.saveCartToLocalStorage(code, guid, isRegistered);
  },

  async saveUserToken(record: UserTokenRecord, isFacebook: boolean, isApple: boolean): Promise<void> {
    // Goes first because it still needs the previous local token to tell whether a customer was
    // signed in, and because its guest path clears the local user data. Only the local copy is
    // stripped of the password.
    await StorageService.setUserTokenToKeyChain(record, isFacebook, isApple);
    const { password: _, ...kept } = record;
    await LocalStorage.set(LocalStorageKeys.TOKEN, kept);
  },

  async setUserTokenToKeyChain(record: UserTokenRecord, isFacebook: boolean, isApple = false): Promise<void> {
    if (StorageService.isUserTypeGuest(record.user_type)) await saveGuest(record);
    else {
      // The local token is still the old one here, so shareSignIn runs when a customer follows a
      // guest or nobody, not when a customer's token is merely renewed.
      if (!(await isSignedIn())) await groupTies.shareSignIn();
      await signInEntries.write(record, isFacebook, isApple);
    }
    await StorageService.setUserCountryLanguage(await LocaleService.getLocale());
    // Raised last, so that an app reacting to the flag finds the sign-in and locale already
    // written.
    await StorageService.setApplicationStateChangedFlag();
  },

  async userTokenClear(): Promise<void> {
    await signInEntries.clear();
    await LocalStorage.clearUserData();
  },

  isLoggedInUser: () => KeychainStorage.isLoggedInUser(),
  isFbLogin: () => KeychainStorage.isFbLogin(),
  isAppleLogin: () => KeychainStorage.isAppleLogin(),
  // A user type outside signInKinds, or none at all, gives ''.
  getAnalyticsForUserType: async (): Promise<string> => signInKinds[await secureText(keys.userType)] ?? '',
  isUserTypeGuest: (userType: string | undefined): boolean => userType === UserTypes.guest,

  async saveCart(code: string, guid: string): Promise<void> {
    const isRegistered = await isSignedIn();
    await CartIdStorage.saveCartToLocalStorage(code, guid, isRegistered);
    if (sharesBaskets()) await StorageService.saveCartToKeyChain(code, guid, isRegistered);
  },
  // Checks only the region; callers ask sharesBaskets first.
  async saveCartToKeyChain(code: string, guid: string, isRegistered: boolean): Promise<void> {
    if (!(await isGulf())) return;
    await SharedStorage.set(guidKey(isRegistered), guid);
    await SharedStorage.set(SharedStorageKeys.CART_CODE, code);
  },
  async clearCart(isRegistered: boolean): Promise<void> {
    logger.info('clearCart');
    if (sharesBaskets()) {
      // CART_CODE is one entry for guests and customers alike, so clearing either basket removes
      // it.
      await SharedStorage.remove(SharedStorageKeys.CART_CODE);
      await SharedStorage.remove(guidKey(isRegistered));
    }
    if (isRegistered) await CartIdStorage.removeUserCartFromLocalStorage();
    else await CartIdStorage.removeGuestCartFromLocalStorage();
  },

  /** What the phone keeps of a shopper besides the sign-in. */
  async forgetShopper(isRegistered: boolean): Promise<void> {
    await LocalStorage.remove(LocalStorageKeys.ORDER_OUT);
    await StorageService.clearCart(isRegistered);
    await LocalStorage.remove(LocalStorageKeys.RECENT_SEARCHES);
    if (isRegistered) await forgetWebPages();
  },

  getSharedCountryCode: async () =>
    (await sharedText(SharedStorageKeys.USER_SELECTED_COUNTRY_CODE)).toLowerCase(),
  setSharedCountryCode: groupTies.moveTo,
  /** Where this app is, with those of the group that it follows. */
  async getSharedLocale(): Promise<LocaleRecord> {
    const language = await sharedText(SharedStorageKeys.USER_SELECTED_LANGUAGE);
    return {
      country: (await StorageService.getSharedCountryCode()) || ConfigHelper.getDefaultLocale().country,
      language: ConfigHelper.isLanguageOffered(language) ? language : ConfigHelper.getLanguage(),
    };
  },
  async saveUserCountryCode(country: string, locale: Locale): Promise<void> {
    // With a region of India, a shared 'ae' is dropped and COUNTRY.IN is saved both in the shared
    // entry and locally.
    const kept = onlyCountry(locale.region) ?? country;
    await StorageService.setSharedCountryCode(kept);
    await LocaleService.setCountry(kept.toLowerCase());
  },
  async setUserCountryLanguage(locale: LocaleRecord): Promise<void> {
    await LocaleService.setLocale(locale);
    await SharedStorage.set(SharedStorageKeys.USER_SELECTED_LANGUAGE, locale.language);
    await StorageService.setSharedCountryCode(locale.country);
  },
  async saveUserLanguage(language: string): Promise<void> {
    // Outside the Gulf neither the shared entry nor the local language changes.
    if (!(await isGulf())) return;
    await SharedStorage.set(SharedStorageKeys.USER_SELECTED_LANGUAGE, language);
    return LocaleService.setLanguage(language);
  },
  // Only the country is reset to the default; a shared language that this app offers is kept.
  async setDefaultStorage(): Promise<void> {
    await LocaleService.setLocale({
      language: await sharedLanguage(),
      country: ConfigHelper.getDefaultLocale().country.toLowerCase(),
    });
  },

  setApplicationStateChangedFlag: () => raiseStateChanged().catch(notToldOthers),
  getApplicationStateChangedFlag: () => secureText(keys.appStateChanged),
  clearApplicationStateChangedFlag: () => KeychainStorage.delete(keys.appStateChanged),
  async isCurrentAppRefreshed(): Promise<boolean> {
    // The flag is a list of app names joined by '$'. Splitting it compares whole names, so 'shop'
    // is not found in 'shop2$other'.
    return (await StorageService.getApplicationStateChangedFlag()).split('$').includes(ownName());
  },
  async resetApplicationStateChangedFlag(): Promise<void> {
    if (isAndroid) return KeychainStorage.updateUserData('false').catch(notToldOthers);
    if (await StorageService.isCurrentAppRefreshed()) return;
    const others = await StorageService.getApplicationStateChangedFlag();
    // For an app named 'b', a flag of 'a' becomes 'a$b' and an empty one becomes 'b'. The return
    // above keeps a name from being added twice.
    await KeychainStorage.set(keys.appStateChanged, others ? `${others}$${ownName()}` : ownName());
  },
  async checkAppRefresh(): Promise<boolean> {
    if (isAndroid) await KeychainStorage.catchUp();
    // A true result from settling already calls for a refresh, so the flag is not consulted.
    if (await signInTurns.run(() => groupTies.settle(false))) return true;
    if (isAndroid) return KeychainStorage.checkAppRefresh();
    const codes = await StorageService.getApplicationStateChangedFlag();
    // For an app named 'b', 'a$c' gives true, while 'a$b' and an empty flag give false.
    return !!codes && !(await StorageService.isCurrentAppRefreshed());
  },

  isFeatureOnBoardingShowed: async () =>
    (await LocalStorage.get(LocalStorageKeys.IS_FEATURE_ONBOARDING_DONE)) === true,
  lastLaunchAppVersion: () => LocalStorage.get<string>(LocalStorageKeys.LAST_LAUNCH_APP_VERSION),
  getNativeReviewLaunch: () => LocalStorage.get<number>(LocalStorageKeys.NATIVE_REVIEW_LAUNCHES),
};

/** After an update the shared entries may lie where this app cannot read them. Its shopper stays where they were. */
async function publishUnshared(): Promise<void> {
  if (await StorageService.getSharedCountryCode()) return;
  const basket = await CartIdStorage.getGuestCartId();
  if (basket && sharesBaskets()) await StorageService.saveCartToKeyChain(basket.code, basket.guid, false);
  // Comes after the basket because a shared country makes this function return early. If saving
  // the basket throws, the country stays unset and the next load tries again.
  await StorageService.setUserCountryLanguage(await LocaleService.getLocale());
}

async function takeOver(shared: string, stored: string): Promise<void> {
  logger.info('Shared country', shared, { stored });
  // A country on another server empties local storage, so the locale has to be set again at once.
  // The earlier record survives in loadKeyChainData's variable, which lets noteDeparture still
  // notice a customer who left.
  if (changesServer(stored, shared)) {
    await LocalStorage.clear();
    await StorageService.setDefaultStorage();
  }
  // The order matters: the basket load depends on the region set here and on the token loaded
  // after it.
  await StorageService.loadCountryCode();
  StorageService.isCountrySharingSupport = true;
  await StorageService.loadAccessTokenFromKeychain();
  await StorageService.loadCartFromKeyChain();
}

/** Another app has signed somebody in or out. */
async function followShopper(before: UserTokenRecord | undefined, now: UserTokenRecord): Promise<void> {
  const isGuest = StorageService.isUserTypeGuest(now.user_type);
  StorageService.isBasketMergedElsewhere = !isGuest && sharesBaskets();
  // A guest's searches stay when that guest signs in; a customer's are not left to the next
  // person.
  if (isCustomer(before)) await LocalStorage.remove(LocalStorageKeys.RECENT_SEARCHES);
  await noteDeparture(before);
}

/** The trackers' vendors take whoever follows for this customer until they are told. That may be after a restart. */
async function noteDeparture(before: UserTokenRecord | undefined): Promise<void> {
  // Reads the token afresh, so it must run after the new one is stored. A departing guest leaves
  // no mark.
  if (isCustomer(before) && !isSamePerson(before, await storedRecord()))
    await LocalStorage.keep(LocalStorageKeys.CUSTOMER_LEFT, true);
}

async function saveGuest(record: UserTokenRecord): Promise<void> {
  StorageService.isBasketMergedElsewhere = false;
  // A customer may be there who could not be read. The next start finds them again.
  if (KeychainStorage.hasFailed()) return;
  // Clearing must precede the write, or it would remove the guest's new entries.
  await StorageService.userTokenClear();
  await signInEntries.write(record);
}
