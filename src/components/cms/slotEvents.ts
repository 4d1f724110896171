import { AnalyticsActions } from '#/events/AnalyticsActions';
import { GAActions } from '#/events/GAActions';
import { GAEvents } from '#/events/GAEvents';
import type { Banner } from '#/features/home/models/Banner';
import { NavigationService } from '#/navigation/NavigationService';
import { RouteNames } from '#/navigation/RouteNames';
import { StringUtils } from '#/utils/StringUtils';

/** How a page is known in reports. */
export interface PageNames {
  readonly screenName?: string;
  readonly categoryName?: string;
  /** Begins the actions of its events; empty for the general ones. */
  readonly actionName?: string;
}

function flashSaleCategory({ screenName, actionName = '' }: PageNames): string | undefined {
  if (screenName === RouteNames.departmentListing) return GAEvents.department;
  if (screenName !== RouteNames.home) return undefined;
  const action = actionName.toLowerCase();
  if (!action.includes('department')) return GAEvents.homePage;
  const department = StringUtils.capitalizeFirstLetter(action.replace('department', ''));
  return department ? `${GAEvents.department} - ${department}` : GAEvents.department;
}

/** What the slots of a content page report. */
export const slotEvents = {
  bannerSeen: ({ categoryName, actionName }: PageNames, banner: Banner, position: number, slot: number) => [
    AnalyticsActions.trackBannerViewed({
      id: banner.componentId,
      creative: NavigationService.getCurrentScreenName(),
      name: banner.linkUrlText,
      position: `Slot${position}`,
    }),
    AnalyticsActions.trackEvent({
      event: categoryName,
      eventAction: actionName ? `${actionName}_${GAActions.impressions}` : GAActions.promotionImpression,
      eventLabel: `Slot${slot}_${banner.linkUrlText}_${position}`,
    }),
  ],

  /** Only home and department pages report their flash sales. */
  flashSale(page: PageNames, title: string, isRailClick: boolean) {
    const event = flashSaleCategory(page);
    const eventAction = isRailClick ? GAActions.flashSaleRailClicked : GAActions.flashSaleViewClicked;
    return event ? [AnalyticsActions.trackEvent({ event, eventAction, eventLabel: title })] : [];
  },
};
