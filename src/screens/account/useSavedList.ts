import { useCallback, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import type { TrackingAction } from '#/events/TrackingAction';
import { ask } from '#/features/ask';
import type { ListOutcome, UserActions } from '#/features/user/UserActions';
import { useAppNavigation } from '#/navigation/AppNavigation';
import type { RouteNames } from '#/navigation/RouteNames';

export interface SavedList {
  readonly fetch: typeof UserActions.fetchUserAddresses;
  readonly remove: typeof UserActions.deleteAddress;
  readonly opened: () => TrackingAction;
  /** Takes the list's place when it has no entry. */
  readonly addRoute: (typeof RouteNames)['myAccountAddAddressScreen' | 'paymentOptions'];
}

/** Addresses or cards: fetched when their screen opens, and again after one was deleted. */
export function useSavedList({ fetch, remove, opened, addRoute }: SavedList) {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();

  const load = useCallback(
    (isLook: boolean) => {
      const onCallback = ({ isEmpty }: ListOutcome) => isEmpty && navigation.replace(addRoute, { isEmpty });
      dispatch(fetch({ isLook, onCallback }));
    },
    [dispatch, fetch, navigation, addRoute],
  );

  useEffect(() => {
    load(false);
    dispatch(opened());
  }, [dispatch, load, opened]);

  const removal = useSingleRun(async (id: string) => {
    const outcome = await ask(dispatch, (onCallback) => remove({ id, onCallback }));
    if (!outcome) return;
    if (!outcome.status) AlertHelper.error({ title: outcome.message });
    // Also after a failure: what is lost can be the answer alone.
    load(!outcome.status);
  });
  return { load: () => load(false), remove: removal.run };
}
