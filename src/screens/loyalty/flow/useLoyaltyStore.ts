import { useMemo } from 'react';
import { useStore } from 'react-redux';
import type { Action } from '#/features/actionCreators';
import { LoyaltySelector } from '#/features/loyalty/LoyaltySelector';
import { UserSelector } from '#/features/user/UserSelector';

type State = Parameters<typeof LoyaltySelector.loyalty>[0] &
  Parameters<typeof UserSelector.getUserProfile>[0];

/** For what happens after an answer: it reads the store as it is by then, not the last draw. */
export function useLoyaltyStore() {
  const store = useStore<State>();
  return useMemo(
    () => ({
      dispatch: store.dispatch,
      report(...lists: readonly Action[][]): void {
        for (const action of lists.flat()) store.dispatch(action);
      },
      record: () => LoyaltySelector.loyalty(store.getState()),
      error: () => LoyaltySelector.loyaltyError(store.getState()),
      toLink: () => LoyaltySelector.loyaltyToLink(store.getState()),
      profile: () => UserSelector.getUserProfile(store.getState()),
      shouldRefresh: () => LoyaltySelector.loyaltyShouldRefresh(store.getState()),
    }),
    [store],
  );
}
