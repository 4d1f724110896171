import { useDispatch } from 'react-redux';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { GAActions } from '#/events/GAActions';
import { GAEvents } from '#/events/GAEvents';
import type { Banner } from '#/features/home/models/Banner';
import { NavigationService } from '#/navigation/NavigationService';

interface Place {
  /** Of the slot on the page, and of the banner in its slot. */
  readonly slot: number;
  readonly index: number;
  /** As the click event writes the index. */
  readonly position: string;
  readonly categoryName?: string;
  readonly actionName?: string;
}

/** Reports a pressed banner to the analytics services, under the screen in front: before its link is followed. */
export function useBannerReport(videoAction: string = GAActions.blockVideoClicked) {
  const dispatch = useDispatch();
  return (banner: Banner, { slot, index, position, categoryName, actionName }: Place): void => {
    const { componentId, linkUrlText, bannerType } = banner;
    dispatch(
      AnalyticsActions.trackBannerAndProductCarouselClick({
        id: componentId,
        creative: NavigationService.getCurrentScreenName(),
        name: linkUrlText,
        position,
      }),
    );
    dispatch(
      AnalyticsActions.trackEvent(
        bannerType === 'VIDEO'
          ? {
              event: GAEvents.videoBanner,
              eventAction: videoAction,
              eventLabel: linkUrlText,
            }
          : {
              event: categoryName,
              eventAction: actionName ? `${actionName}_${GAActions.clicked}` : GAActions.promotionClicks,
              eventLabel: `Slot${slot}_${linkUrlText}_${index}`,
            },
      ),
    );
  };
}
