import { ConfigHelper } from '#/config/ConfigHelper';
import { COUNTRY } from '#/config/countryFacts';
import { LocaleService } from '#/i18n/LocaleService';
import { outsideLinks } from '#/platform/device/outsideLinks';
import { platformOS } from '#/platform/device/platformOS';
import { homeRegions } from '#/platform/settings/appIdentity';
import { FirstRunKeys } from '#/storage/FirstRunKeys';
import { KeychainStorage } from '#/storage/KeychainStorage';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { SharedStorage } from '#/storage/SharedStorage';
import { SharedStorageKeys } from '#/storage/SharedStorageKeys';
import { logger } from '#/utils/logger';
import { signInEntries } from './signInEntries';
import type { UserTokenRecord } from './UserTokenRecord';

const { USER_SELECTED_COUNTRY_CODE, USER_SELECTED_LANGUAGE } = SharedStorageKeys;
const { refreshToken, userId } = KeychainStorage.keys;
const isAndroid = platformOS() === 'android';

/** India's customers and baskets are strangers to all the others. */
const isIndias = (): boolean => ConfigHelper.getRegion().toLowerCase() === COUNTRY.IN;

/** Oman may be closed to newcomers: whoever shops there already stays. */
const hasShopIn = (country: string, own: string): boolean =>
  ConfigHelper.isConceptSupportedCountry(country) ||
  (ConfigHelper.isOmanFlagDisabled(country) && country === own);

/** Where the siblings are, as far as this app knows. */
let group = '';

const isOnGroupsServer = (country: string): boolean =>
  !isIndias() && (!group || ConfigHelper.getServerName(group) === ConfigHelper.getServerName(country));

/** The last one known where it cannot be read: that is no sign of there being none. */
async function findGroup(): Promise<string> {
  const country = String(await SharedStorage.getShared(USER_SELECTED_COUNTRY_CODE)).toLowerCase();
  await KeychainStorage.getShared(userId);
  return KeychainStorage.hasFailed()
    ? ((await LocalStorage.get<string>(LocalStorageKeys.GROUP_COUNTRY)) ?? '')
    : country;
}

/** An iPhone keeps the shared entries when the group's last app is deleted. They are not for whoever installs one anew. */
async function isLeftBehind(): Promise<boolean> {
  if (isAndroid) return false;
  const siblings = Object.keys(homeRegions).filter((brand) => brand !== ConfigHelper.getConcept());
  const isInstalled = await Promise.all(
    siblings.map((brand) => outsideLinks.canOpen(ConfigHelper.getUrlSchemeForConcept(brand))),
  );
  return !isInstalled.includes(true);
}

const storedRecord = () => LocalStorage.get<UserTokenRecord>(LocalStorageKeys.TOKEN);

async function writeSignIn(record: UserTokenRecord | undefined): Promise<void> {
  await signInEntries.clear();
  if (record) await signInEntries.write(record);
}

const writeCountry = (country: string): Promise<void> =>
  SharedStorage.set(USER_SELECTED_COUNTRY_CODE, isAndroid ? country.toLowerCase() : country.toUpperCase());

async function writePlace(own: string): Promise<void> {
  await SharedStorage.set(USER_SELECTED_LANGUAGE, (await LocaleService.getLocale()).language);
  await writeCountry(own);
}

/** Older versions of India's app have left their country and their customer among the others' entries. */
async function replaceIndias(own: string): Promise<void> {
  SharedStorage.rejoin();
  KeychainStorage.rejoin();
  await writeSignIn(await storedRecord());
  await writePlace(own);
}

async function leaveSignIn(): Promise<void> {
  const record = await storedRecord();
  KeychainStorage.leave();
  await writeSignIn(record);
}

const isSharedSignIn = async (): Promise<boolean> =>
  ((await KeychainStorage.get(refreshToken)) ?? '') ===
  ((await KeychainStorage.getShared(refreshToken)) ?? '');

/**
 * What this app has in common with its siblings: country, language and baskets while it has a shop in their country, and
 * the sign-in while both are on one server, where tokens that one of them renews are void for the others. The stores go
 * by it, so that nobody else has to ask.
 */
export const groupTies = {
  /**
   * Looks where the siblings are; true when this app has to catch up with some that it had left. A start writes the
   * entries of its own anew.
   */
  async settle(isStart: boolean): Promise<boolean> {
    const isNew = isStart && !(await LocalStorage.get(FirstRunKeys.countryChosen));
    const stored = (await LocaleService.getCountry()).toLowerCase();
    // Its shop may have closed there since.
    const own = hasShopIn(stored, stored) ? stored : ConfigHelper.getDefaultLocale().country;

    if (!isIndias()) {
      group = await findGroup();
      if (KeychainStorage.hasFailed()) logger.warn('The siblings are where they were last seen', group);
      else if (isNew && (group === COUNTRY.IN || (await isLeftBehind()))) {
        await SharedStorage.remove(USER_SELECTED_COUNTRY_CODE);
        group = '';
      } else if (group === COUNTRY.IN) {
        await replaceIndias(own);
        group = own;
      }
      // A help for later starts only: on a full disk the last one noted stays.
      await LocalStorage.set(LocalStorageKeys.GROUP_COUNTRY, group).catch(logger.warn);
    }

    const sharesPlace = !isIndias() && (!group || hasShopIn(group, own));
    const sharesSignIn = sharesPlace || isOnGroupsServer(own);
    const mustCatchUp =
      (sharesPlace && SharedStorage.hasLeft()) || (sharesSignIn && KeychainStorage.hasLeft());

    if (sharesPlace) SharedStorage.rejoin();
    else if (isStart || !SharedStorage.hasLeft()) {
      SharedStorage.leave();
      await writePlace(own);
    }
    if (sharesSignIn) KeychainStorage.rejoin();
    else if (isStart || !KeychainStorage.hasLeft()) {
      // An iPhone keeps the tokens of an app that was deleted.
      if (isNew) await LocalStorage.clearUserData();
      await leaveSignIn();
    }
    return mustCatchUp;
  },

  /** Writes the app's country. Siblings that it leads are there, too; those it had left stay where they are. */
  async moveTo(country: string): Promise<void> {
    await writeCountry(country);
    if (!SharedStorage.hasLeft()) group = country.toLowerCase();
    else if (!isOnGroupsServer(country)) {
      // Whoever goes to another server is signed out there, and nobody else.
      if (!KeychainStorage.hasLeft()) await leaveSignIn();
    } else if (KeychainStorage.hasLeft() && (await isSharedSignIn())) KeychainStorage.rejoin();
  },

  /** Who signs in on the siblings' server does so for them, too. */
  async shareSignIn(): Promise<void> {
    if (isOnGroupsServer(await LocaleService.getCountry())) KeychainStorage.rejoin();
  },
};
