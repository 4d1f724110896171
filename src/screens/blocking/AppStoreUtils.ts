/*
 * Opens store pages and other links, and asks for a rating, without leaving the caller a promise
 * to handle. The helpers call each other through `AppStoreUtils` and not `this`, so they can be
 * passed as bare press handlers.
 */
import { AlertHelper } from '#/alerts/AlertHelper';
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { outsideLinks } from '#/platform/device/outsideLinks';
import { askForRating } from '#/platform/device/storeReview';
import { ConceptUtils } from '#/theme/ConceptUtils';
import { PlatformUtils } from '#/utils/PlatformUtils';

async function tryToOpen(url: string): Promise<void> {
  // The shopper gets the general error text if the phone cannot open the link, or if opening it
  // reports failure.
  if ((await outsideLinks.canOpen(url)) && (await outsideLinks.open(url))) return;
  AlertHelper.inform(I18nService.t('common:genericError'));
}

/** The way to the phone's app store. */
export const AppStoreUtils = {
  openAppStore: (): void =>
    AppStoreUtils.openLinkURL(
      (PlatformUtils.isIOS() ? ConfigHelper.appStoreLink : ConfigHelper.playStoreLink) ?? '',
    ),
  openDastrelApp: (): void => AppStoreUtils.openLinkURL(ConceptUtils.getAppStoreUrlForConcept('dastrel')),
  openLinkURL(url: string): void {
    void tryToOpen(url);
  },

  nativeAppReview(onDone: (isShown: boolean) => void): void {
    // A rejected request counts as not shown. With both handlers in one `then`, an error thrown by
    // `onDone` does not make it run a second time.
    askForRating().then(onDone, () => onDone(false));
  },
  /** Only builds for trying out ask for a rating, however often they did before. */
  isReviewViewToBeDisplayed: async (_earlierPrompts: number): Promise<boolean> => ConfigHelper.isDebugMode,
};
