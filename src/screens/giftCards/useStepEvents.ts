import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { GAActions } from '#/events/GAActions';
import { GALabel } from '#/events/GALabel';

/** Reports a step of the purchase when it is first shown, and gives what reports a press on it. */
export function useStepEvents(event: string): (eventLabel: string) => void {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(AnalyticsActions.trackScreenName({ ga: event, cs: event }));
    dispatch(AnalyticsActions.trackEvent({ event, eventAction: GAActions.view, eventLabel: GALabel.na }));
  }, [dispatch, event]);
  return (eventLabel) =>
    dispatch(AnalyticsActions.trackEvent({ event, eventAction: GAActions.clickAction, eventLabel }));
}
