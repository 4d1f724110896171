import type { Dispatch } from 'redux';
import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { BootUpSystemService } from '#/boot/BootUpSystemService';
import { lateWorkflows } from '#/boot/lateWorkflows';
import { ConfigHelper } from '#/config/ConfigHelper';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { StoreProviderService } from '#/events/StoreProviderService';
import { ask } from '#/features/ask';
import { BasketLines } from '#/features/cart/BasketLines';
import { HomeActions } from '#/features/home/HomeActions';
import { orderNote } from '#/features/order/orderNote';
import { RecommendationsService } from '#/features/recommendations/RecommendationsService';
import { UserActions } from '#/features/user/UserActions';
import { I18nService } from '#/i18n/I18nService';
import { RouteNames } from '#/navigation/RouteNames';
import { deviceInfo } from '#/platform/device/deviceInfo';
import { lateCode } from '#/platform/device/lateCode';
import { buildSettings } from '#/platform/settings/buildSettings';
import { FirstRunKeys } from '#/storage/FirstRunKeys';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { logger } from '#/utils/logger';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { withDeadline } from '#/utils/withDeadline';
import { areas } from '../areas';
import { tellOfOrder } from '../payment/place/tellOfOrder';
import { askForPushes, longestSignIn } from './enterCountry';
import { firstRun } from './firstRun';
import { openFirstRunStep } from './openFirstRunStep';
import { readFirstRunFacts } from './readFirstRunFacts';

/** Both configuration files have given up long before. */
const longestBoot = 40_000;
/** Whoever holds a token is in, and a slow profile comes later. */
const longestProfile = 5000;
const logoTime = Number(buildSettings.LOGO_TIME ?? 1000);

const pause = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

async function recordInstalledStore(dispatch: Dispatch): Promise<void> {
  if (!PlatformUtils.isAndroid()) return;
  try {
    const installer = await deviceInfo.installerPackage();
    const value = ConfigHelper.getInstalledStoreName(installer) || installer;
    if (!value) return;
    await LocalStorage.set(LocalStorageKeys.INSTALLED_STORE, value);
    dispatch(AnalyticsActions.trackAppStore({ value }));
  } catch (error) {
    logger.info('Failed to track event', error);
  }
}

/** What follows the launch screen shows at once and complete. */
const loadNextCode = () => Promise.all([lateWorkflows.load(), areas.home.load(), areas.onboarding.load()]);

/** Gives the text for a shopper who cannot be let in. */
async function signIn(dispatch: Dispatch): Promise<string | undefined> {
  const isCustomer = HybrisAuthenticationService.isLoggedUser;
  const attempt = (hasToken: boolean) =>
    ask(
      dispatch,
      (callback) => UserActions.refreshTokens({ callback, initialCall: true }),
      hasToken ? longestProfile : longestSignIn,
    ).catch(() => ({ status: false, message: '' }));
  const wasCustomer = await isCustomer();
  const attempted = attempt(wasCustomer);
  dispatch(HomeActions.getTraceId());
  let outcome = await attempted;
  const isStillCustomer = await isCustomer();
  // Another sign-in took its place, or a customer's has run out, and they are becoming a guest.
  if (!outcome || (!outcome.status && wasCustomer && !isStillCustomer))
    outcome = await attempt(isStillCustomer);
  if (outcome?.status || (await isCustomer())) return undefined;
  return outcome?.message || I18nService.t('common:genericError');
}

/** In milliseconds, between the questions for an order that a slow bank may yet take. Then the next start asks. */
const orderPauses = [5000, 10_000, 20_000, 40_000];

/** The phone may have ended the app while the shopper paid, mostly in another one. */
async function tellOfEarlierOrder(): Promise<void> {
  let hasBecomeOrder = await orderNote.hasBecomeOrder();
  for (const time of orderPauses) {
    if (hasBecomeOrder !== undefined) break;
    await pause(time);
    hasBecomeOrder = await orderNote.hasBecomeOrder();
  }
  if (!hasBecomeOrder) return;
  // What is ordered must not be counted in the basket any longer.
  const store = StoreProviderService.getStore();
  if (store) BasketLines.reload(store).catch(logger.warn);
  tellOfOrder(I18nService.t('checkOut:orderUnconfirmed'), I18nService.t('checkOut:orderUnconfirmedAdvice'));
}

/**
 * Boots the app, signs the shopper in and opens the screen that is next. Before a country is chosen nobody is
 * signed in. Gives the text for the shopper when the way ends here; a stop screen explains itself.
 */
export async function openShop(
  dispatch: Dispatch,
  setTheme: (name: string) => void,
): Promise<string | undefined> {
  const nextCode = loadNextCode();
  // Its failure counts further down: a stop screen needs none of it.
  nextCode.then(() => lateCode.fetchWhileIdle(Object.values(areas)), FunctionUtils.noop);
  await withDeadline(BootUpSystemService.boot(), longestBoot);
  await recordInstalledStore(dispatch);
  setTheme(ConfigHelper.themeName);
  if (await BootUpSystemService.isStopped()) return undefined;
  const logoShown = pause(logoTime);
  await RecommendationsService.initializeEngine();
  await nextCode;
  const hasCountry = !!(await LocalStorage.get(FirstRunKeys.countryChosen));
  const failure = hasCountry ? await signIn(dispatch) : undefined;
  await logoShown;
  if (failure) return failure;
  const next = hasCountry ? firstRun.atLaunch(await readFirstRunFacts()) : { route: RouteNames.onBoarding };
  await openFirstRunStep(next, 'navigate');
  tellOfEarlierOrder().catch(logger.warn);
  if (await LocalStorage.get(FirstRunKeys.pushPromptDue)) {
    await LocalStorage.remove(FirstRunKeys.pushPromptDue);
    await askForPushes();
  }
  return undefined;
}
