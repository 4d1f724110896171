import { CommonActionTypes } from '#/events/CommonActions';
import { slice } from '../slice';
import { LoyaltyActions as A } from './LoyaltyActions';
import { initialLoyaltyState, type LoyaltyState } from './LoyaltyState';

const { starts, ends, stores, empties, resets, on, operation, reducer } = slice(initialLoyaltyState);

const wantsRefresh = (loyalty: boolean) => (state: LoyaltyState) => ({ ...state, refresh: { loyalty } });

export const loyaltyReducer = reducer([
  operation(
    'countryRegions',
    A.getLoyaltyCountriesAndRegions,
    A.getLoyaltyCountriesAndRegionsSuccess,
    A.getLoyaltyCountriesAndRegionsFailure,
    stores('countryRegions'),
  ),
  operation('loyalty', A.getLoyalty, A.getLoyaltySuccess, A.getLoyaltyFailure, stores('loyalty')),
  on(A.refreshLoyalty, wantsRefresh(true)),
  on([A.getLoyaltySuccess, A.getLoyaltyFailure], wantsRefresh(false)),
  operation(
    'loyaltyPass',
    A.getLoyaltyPass,
    A.getLoyaltyPassSuccess,
    A.getLoyaltyPassFailure,
    stores('loyaltyPass'),
  ),

  // An empty answer must not take the place of the account that a screen is showing.
  on(A.saveLoyaltyToLink, (state, answer) =>
    answer.memberLinkingStatus ? { ...state, loyaltyToLink: answer } : state,
  ),
  on(A.clearLoyaltyToLink, starts('clearLoyaltyToLink')),
  on(
    [A.clearLoyaltyToLinkSuccess, A.clearLoyaltyToLinkFailure, A.resetLoyaltyToLink],
    ends('clearLoyaltyToLink'),
    empties('loyaltyToLink'),
  ),

  operation('payWithLoyalty', A.payWithLoyalty, A.payWithLoyaltySuccess, A.payWithLoyaltyFailure),
  on(CommonActionTypes.RESET_USER_STATE, resets),
]);
