import { useMemo } from 'react';
import { useStore } from 'react-redux';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { CommonActions } from '#/events/CommonActions';
import { ListNamesForScreens } from '#/events/ListNamesForScreens';
import type { Banner } from '#/features/home/models/Banner';
import { UserSelector } from '#/features/user/UserSelector';
import { openContentLink } from '#/links/openContentLink';
import type { ProductParams } from '#/links/ProductParams';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import { logger } from '#/utils/logger';
import { useStableCallback } from '../hooks/useStableCallback';
import { type PageNames, slotEvents } from './slotEvents';

export interface SlotHost extends PageNames {
  readonly navigation: AppNavigation;
  /** The tab's name for the product and listing screens that a slot opens. */
  readonly stackName: string;
  /** Taps in a social-media slot; they count only when both are given. */
  readonly onSocialPress?: (link: string) => void;
  readonly onLocationPress?: () => void;
}

/** What the blocks of a page call back. It keeps its identity, so no block is drawn again for it. */
export function useSlotActions(given: SlotHost) {
  const store = useStore<Parameters<typeof UserSelector.isUserLoggedIn>[0]>();
  const host = useStableCallback(() => given);

  return useMemo(() => {
    const { dispatch } = store;
    const openProduct = (params: ProductParams) => {
      const { navigation } = host();
      dispatch(CommonActions.resetProductState()); // first, or it would wipe a quick answer
      navigation.push(routeInStack(navigation.stackId, RouteNames.productDetails), params);
    };
    const openFromPage = (code: string, name?: string) => {
      const { stackName } = host();
      openProduct({ code, name, stackName, fromScreen: stackName });
    };
    const follow = (from: 'banner' | 'carousel', link = '') => {
      const { navigation, stackName } = host();
      openContentLink(from, {
        link,
        navigation,
        stackName,
        isSignedIn: UserSelector.isUserLoggedIn(store.getState()),
        openProduct: openFromPage,
        track: (cs) =>
          dispatch(AnalyticsActions.trackScreenName(from === 'banner' ? { cs } : { cs, ga: cs })),
      }).catch((error) => logger.error('A link of a content page could not be opened', error));
    };

    return {
      onCategoryBannerPress: (link?: string) => follow('banner', link),
      onCarouselPress: (link?: string) => follow('carousel', link),
      onProductPress: (code: string, name: string, url?: string) =>
        url ? follow('carousel', url) : openFromPage(code, name),
      onCmsRailPress: (code: string, name: string) =>
        openProduct({ code, name, fromScreen: ListNamesForScreens.home }),
      onSocialMediaPress(link?: string): void {
        const { onSocialPress, onLocationPress } = host();
        if (!link || !onSocialPress || !onLocationPress) return;
        if (link.startsWith('http')) onSocialPress(link);
        else onLocationPress();
      },
      bannerViewed(banner: Banner, position: number, slot = 0): void {
        if (banner.isTrackSent) return;
        banner.isTrackSent = true;
        for (const event of slotEvents.bannerSeen(host(), banner, position, slot)) dispatch(event);
      },
      trackTimerRail(title: string, isRailClick = false): void {
        for (const event of slotEvents.flashSale(host(), title, isRailClick)) dispatch(event);
      },
    };
  }, [store, host]);
}

export type SlotActions = ReturnType<typeof useSlotActions>;
