import { ConfigHelper } from '#/config/ConfigHelper';
import { asText } from '#/config/configValues';
import { GroupSites } from '#/links/GroupSites';
import { LinkTests } from '#/links/LinkTests';
import { NavigationUtils } from '#/links/NavigationUtils';
import { sdks } from '#/platform/vendors/sdks';
import type { LinkDelivery, Values } from '#/platform/vendors/VendorSdks';
import { logger } from '#/utils/logger';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { StringUtils } from '#/utils/StringUtils';
import { AnalyticsUtils } from '../AnalyticsUtils';

const screenName = 'Notification';

/** Pushes on Android and Facebook on iPhones wrap the link that is meant. */
function unwrapped(link: string): string {
  const { gcm_webUrl, linkurl } = StringUtils.queryParamsFromURL(link);
  if (PlatformUtils.isAndroid()) return asText(gcm_webUrl) || link;
  return (LinkTests.isFacebookAppDeepLinkURL(link) && asText(linkurl)) || link;
}

async function open(params: Values, appState: string): Promise<void> {
  const requireSource = ConfigHelper.isShouldValidateTrackingObject();
  const plain = asText(params['+non_branch_link']);
  if (plain) {
    logger.info({ message: 'Non-branch link opened' }); // without the link: it may set a password
    AnalyticsUtils.parseBranchURL(plain, screenName, requireSource);
    return NavigationUtils.onDeepLinkPress(unwrapped(plain), appState, undefined, params);
  }
  if (!params['+clicked_branch_link']) return logger.info({ message: 'No branch link found', params });
  const target = asText(params.$canonical_url) || asText(params.$canonical_identifier);
  if (!target) return;
  if (PlatformUtils.isAndroid()) AnalyticsUtils.trackCampaignURL(target, screenName, requireSource);
  await NavigationUtils.onDeepLinkPress(target, appState, undefined, params);
}

/**
 * Whether an address opens without the service. Only the service knows where a campaign's link leads; one that has
 * started an Android app comes without its id.
 */
const opensByItself = (address: string): boolean =>
  GroupSites.isShopLink(address) && !/[?&]link_click_id=|:\/\/open\/?(\?|$)/.test(address);

/** One tap may be delivered twice; a link that comes again later has been tapped again. */
const longestRepeat = 3000;

/** Makes the listener for the links that open the app: it counts their campaign and shows their screen. */
export function subscriptionListener(appState: () => string) {
  let branchReferredParams = '';
  let deliveredAt = 0;
  return async ({ error, params: delivered, tapped }: LinkDelivery): Promise<void> => {
    try {
      if (error) logger.info({ message: 'Error from Branch', error });
      if (tapped && !delivered?.['+clicked_branch_link'] && opensByItself(tapped))
        return await open({ '+non_branch_link': tapped }, appState());
      // After a failure the latest parameters are those of an earlier tap, on an iPhone even of an earlier day.
      if (error && tapped !== undefined) return;
      const params = (error ? await sdks.attribution.latestReferringParams() : delivered) ?? {};
      const text = JSON.stringify(params);
      const isSame = text === branchReferredParams;
      // Android's service tells an error also when a question of the phone has been answered: nobody has tapped.
      if (error && isSame) return;
      const isRepeat = isSame && Date.now() - deliveredAt < longestRepeat;
      branchReferredParams = text;
      deliveredAt = Date.now();
      if (isRepeat) return;
      await open(params, appState());
    } catch (failure) {
      logger.error('A link could not be opened', failure);
    }
  };
}
