import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useOnFocus } from '#/components/hooks/useOnFocus';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { CS } from '#/events/CS';
import { GA } from '#/events/GA';
import { trackedImpressionLabels } from './useImpression';

/** One service counts the page's opening, the other every return too. */
export function useScreenTracking(): void {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(AnalyticsActions.trackScreenName({ ga: GA.product }));
    return () => trackedImpressionLabels.clear();
  }, [dispatch]);
  useOnFocus(() => dispatch(AnalyticsActions.trackScreenName({ cs: CS.product })));
}
