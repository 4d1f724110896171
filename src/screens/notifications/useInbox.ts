/*
 * Loads the messages into the store when the screen mounts and reads them back through selectors.
 * A tap runs in a fixed order: track the campaign, follow the link, then mark the message as read.
 * Marking ends with a new load and a new count, so the list and the unread number follow from the
 * store and are not edited here.
 */
import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AnalyticsUtils } from '#/analytics/AnalyticsUtils';
import { MoengageManager } from '#/analytics/MoengageManager';
import { AppStateService } from '#/boot/AppStateService';
import { useLastKnown } from '#/components/hooks/useLastKnown';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { ConfigHelper } from '#/config/ConfigHelper';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { CS } from '#/events/CS';
import { GA } from '#/events/GA';
import { useModel } from '#/features/modelSelector';
import type { Notifications } from '#/features/notification/models/Notifications';
import { NotificationSelector } from '#/features/notification/NotificationSelector';
import { NotificationsActions } from '#/features/notification/NotificationsActions';
import { NavigationUtils } from '#/links/NavigationUtils';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { logger } from '#/utils/logger';

/** The storefront's messages, and what a tap on one does. */
export function useInbox(navigation: AppNavigation) {
  const dispatch = useDispatch();
  // Has to stay the same function between draws. The effect below depends on it, and a new one
  // each time would load again after every change in the store.
  const load = useCallback(() => dispatch(NotificationsActions.getNotifications()), [dispatch]);
  useEffect(() => {
    load();
    dispatch(AnalyticsActions.trackScreenName({ ga: GA.notificationCentre, cs: CS.notificationCentre }));
  }, [dispatch, load]);

  // The reload waits for the marking, or it could bring the entry back as still unread. If the
  // marking fails, neither the list nor the count is asked for again.
  async function markRead(entry: Notifications): Promise<void> {
    await MoengageManager.instance.markAsReadNotifications(entry);
    load();
    dispatch(NotificationsActions.getNotificationsCount());
  }

  // The run lasts until the link has been followed. Marking is not awaited, so a slow answer does
  // not hold up the next tap, and its failure is only logged. If following the link throws, the
  // message is not marked.
  const opening = useSingleRun(async (entry: Notifications) => {
    AnalyticsUtils.trackCampaign(entry, ConfigHelper.isShouldValidateTrackingObject());
    await NavigationUtils.onDeepLinkPress(entry.deepLinkURL, AppStateService.appState, navigation);
    markRead(entry).catch((error: unknown) => logger.warn('A message stays unread', error));
  });

  return {
    entries: useLastKnown(useModel(NotificationSelector.getNotificationsState) ?? undefined),
    hasFailed: !!useSelector(NotificationSelector.getNotificationErrorState),
    load,
    isLoading: useSelector(NotificationSelector.getNotificationLoadingState),
    open: opening.run,
  };
}
