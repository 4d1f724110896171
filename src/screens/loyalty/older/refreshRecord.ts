import type { Dispatch } from 'redux';
import { ask } from '#/features/ask';
import { LoyaltyActions } from '#/features/loyalty/LoyaltyActions';

/** Ends when the older service has been asked for the record, whatever it said. */
export const refreshRecord = (dispatch: Dispatch) =>
  ask(dispatch, (callback) => LoyaltyActions.getLoyalty({ callback })).catch(() => undefined);
