import { renamedTypes } from '../actionTypes';

export const LoyaltyActionTypes = {
  COUNTRY_REGION: renamedTypes('FETCH', 'Loyalty/FETCH_COUNTRY_REGION'),
  LOYALTY: { ...renamedTypes('FETCH', 'Loyalty/FETCH_LOYALTY'), REFRESH: 'Loyalty/REFRESH_LOYALTY' },
  LOYALTY_PASS: renamedTypes('FETCH', 'Loyalty/FETCH_LOYALTY_PASS'),
  LINK_LOYALTY: {
    SAVE: 'Loyalty/LINK_LOYALTY_SAVE',
    RESET: 'Loyalty/LINK_LOYALTY_RESET',
    CLEAR: 'Loyalty/LINK_LOYALTY_CLEAR',
    CLEAR_SUCCESS: 'Loyalty/LINK_LOYALTY_CLEAR_SUCESS', // with one C
    CLEAR_FAILURE: 'Loyalty/LINK_LOYALTY_CLEAR_FAILURE',
  },
  PAY_WITH_LOYALTY: renamedTypes('FETCH', 'Loyalty/FETCH_PAY_WITH_LOYALTY'),
};
