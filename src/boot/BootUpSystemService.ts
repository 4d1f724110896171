import { AnalyticsService } from '#/analytics/AnalyticsService';
import { HybrisClient } from '#/api/HybrisClient';
import { StorageService } from '#/api/StorageService';
import { ConfigHelper, type Storefront } from '#/config/ConfigHelper';
import type { LocaleRecord } from '#/config/language';
import { CommonActions } from '#/events/CommonActions';
import { StoreProviderService } from '#/events/StoreProviderService';
import { shopContent } from '#/features/home/shopContent';
import type { Callback } from '#/features/Outcome';
import { RecommendationsService } from '#/features/recommendations/RecommendationsService';
import { AlgoliaClient, AlgoliaFavouriteClient } from '#/features/search/AlgoliaClient';
import { UserActions } from '#/features/user/UserActions';
import { I18nService } from '#/i18n/I18nService';
import { LocaleService } from '#/i18n/LocaleService';
import { NavigationService } from '#/navigation/NavigationService';
import { restartApp } from '#/platform/device/restartApp';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { SharedStorage } from '#/storage/SharedStorage';
import { SharedStorageKeys } from '#/storage/SharedStorageKeys';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { logger } from '#/utils/logger';

const { noop } = FunctionUtils;

interface ReBootOptions {
  /** Called before anything else. */
  readonly onNavigationCallback?: () => void;
  /** Told once the shopper is signed in again, as a guest or a customer, or could not be. */
  readonly onAuthCallback?: Callback;
  /** Where it leads, when that has been found already. */
  readonly storefront?: Storefront;
}

/** The stop screens are open already when one of these holds. */
const isBlocked = () =>
  ConfigHelper.isMaintenance || ConfigHelper.isForceUpgrade || ConfigHelper.isConceptDisabled;

const dispatch = (action: { readonly type: string }) => StoreProviderService.getStore()?.dispatch(action);

/** No reason to keep the shop closed. */
const notTracked = (error: unknown) => logger.error('The trackers did not start', error);

/** The latest re-boot. */
let running: Promise<void> = Promise.resolve();

/** The siblings are in another country or language, which could not be had yet. */
let isBehind = false;

/** Brings configuration, texts and clients up, and keeps them in step with the sibling apps. */
export const BootUpSystemService = {
  async boot(storefront?: Storefront): Promise<void> {
    await ConfigHelper.bootstrap(storefront);
    if (isBlocked()) return;
    isBehind = false;
    logger.setDebugMode(ConfigHelper.isDebugMode);
    await BootUpSystemService.loadLocalizationStringFromConfig();
    HybrisClient.updateClient(ConfigHelper.baseUrlSecure);
    AlgoliaClient.updateClient();
    AlgoliaFavouriteClient.updateFavouriteClient();
    if (!RecommendationsService.didInitialize)
      await RecommendationsService.initializeEngine().catch(notTracked);
    // The shop waits neither for the trackers' code nor for their vendors; the first events do.
    if (!AnalyticsService.didInitialize) AnalyticsService.initializeTrackers().catch(notTracked);
    await StorageService.resetApplicationStateChangedFlag();
    const locale = await LocaleService.getLocaleHelper();
    await StorageService.saveUserCountryCode(locale.country, locale);
  },

  /** Whether a boot ended on a stop screen, a missing version file included. */
  async isStopped(): Promise<boolean> {
    return isBlocked() || (await LocalStorage.get(LocalStorageKeys.GLOBAL_CONFIG_ERROR)) === true;
  },

  async loadLocalizationStringFromConfig(): Promise<void> {
    await I18nService.reloadTexts();
    const configured = ConfigHelper.getLocalizationStringFromConfig();
    if (typeof configured !== 'object' || configured === null) return;
    for (const [namespace, entries] of Object.entries(configured))
      for (const language of ['en', 'ar'] as const)
        I18nService.addResourceBundle(
          language,
          namespace,
          Object.fromEntries(
            Object.entries(entries ?? {}).map(([key, text]) => [
              key,
              typeof text === 'string' ? text : text?.[language] || '',
            ]),
          ),
        );
  },

  /** After a return to the foreground: a sibling app may have signed in, out or changed the country. */
  async checkStatus(): Promise<void> {
    await running.catch(noop); // the change may be the one that is being taken over
    const hasChanged = await StorageService.checkAppRefresh();
    logger.info('appStateRefreshed ', hasChanged);
    // What is still owed moves the shopper only once it can be had.
    const storefront =
      isBehind && !hasChanged ? await ConfigHelper.find(await StorageService.getSharedLocale()) : undefined;
    if (!hasChanged && !storefront) return;
    const country = ConfigHelper.getCountryCode();
    await BootUpSystemService.reBoot({
      storefront,
      onNavigationCallback: NavigationService.resetAppStack,
      onAuthCallback: BootUpSystemService.onAuthCallback,
    });
    // The first reset has closed the customer's pages, but Home then asked for the page of the country that was left.
    if (ConfigHelper.getCountryCode() !== country && !isBlocked()) NavigationService.resetAppStack();
  },

  /** One at a time: a second request waits for the first. */
  reBoot(options: ReBootOptions = {}): Promise<void> {
    running = running.catch(noop).then(() => restart(options));
    return running;
  },

  async onAuthCallback(): Promise<void> {
    for (const action of shopContent()) dispatch(action);
  },

  /** Takes over the language that a sibling app chose; true when the app restarts for it. */
  async updateLanguageChange(): Promise<boolean> {
    const stored = await LocalStorage.get<{ language?: string }>(LocalStorageKeys.LOCALE);
    const shared = await SharedStorage.get(SharedStorageKeys.USER_SELECTED_LANGUAGE);
    if (!stored || !ConfigHelper.isLanguageOffered(shared) || shared === stored.language) return false;
    await I18nService.changeLanguage();
    I18nService.allowForceRTL(shared === 'ar');
    await LocaleService.setLanguage(shared);
    restartApp();
    return true;
  },
};

/** A new guest's sign-in publishes this app's own country: what the siblings have chosen outlives it. */
async function keepShared({ country, language }: LocaleRecord): Promise<void> {
  await SharedStorage.set(SharedStorageKeys.USER_SELECTED_LANGUAGE, language);
  await StorageService.setSharedCountryCode(country);
  await StorageService.resetApplicationStateChangedFlag();
}

async function restart(options: ReBootOptions): Promise<void> {
  const { onNavigationCallback, onAuthCallback = noop } = options;
  dispatch(CommonActions.reInitializeApp(true));
  onNavigationCallback?.();
  dispatch(CommonActions.resetUserState());

  const shared = await StorageService.getSharedLocale();
  const { getServerName } = ConfigHelper;
  // The sign-in holds in every country of its server, whatever becomes of the rest.
  if (getServerName(shared.country) === getServerName(ConfigHelper.getCountryCode())) {
    await StorageService.loadAccessTokenFromKeychain();
    await StorageService.loadCartFromKeyChain();
  }
  const storefront = options.storefront ?? (await ConfigHelper.find(shared));
  if (!storefront) isBehind = true;
  else {
    if (await BootUpSystemService.updateLanguageChange()) return;
    await StorageService.saveUserCountryCode(shared.country, await LocaleService.getLocaleHelper());
    await StorageService.loadKeyChainData();
    await BootUpSystemService.boot(storefront);
  }
  if (isBlocked()) return;

  const callback: Callback = (outcome) => {
    onAuthCallback(outcome);
    if (!storefront) keepShared(shared).catch((error) => logger.error('The siblings’ choice is lost', error));
  };
  dispatch(UserActions.refreshTokens({ callback, initialCall: true }));
  dispatch(CommonActions.reInitializeApp(false));
}
