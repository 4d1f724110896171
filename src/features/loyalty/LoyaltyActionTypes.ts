const fetchTypes = (text: string) => ({
  FETCH: text,
  FETCH_SUCCESS: `${text}_SUCCESS`,
  FETCH_FAILURE: `${text}_FAILURE`,
});

export const LoyaltyActionTypes = {
  COUNTRY_REGION: fetchTypes('Loyalty/FETCH_COUNTRY_REGION'),
  LOYALTY: { ...fetchTypes('Loyalty/FETCH_LOYALTY'), REFRESH: 'Loyalty/REFRESH_LOYALTY' },
  LOYALTY_PASS: fetchTypes('Loyalty/FETCH_LOYALTY_PASS'),
  LINK_LOYALTY: {
    SAVE: 'Loyalty/LINK_LOYALTY_SAVE',
    RESET: 'Loyalty/LINK_LOYALTY_RESET',
    CLEAR: 'Loyalty/LINK_LOYALTY_CLEAR',
    CLEAR_SUCCESS: 'Loyalty/LINK_LOYALTY_CLEAR_SUCESS', // with one C
    CLEAR_FAILURE: 'Loyalty/LINK_LOYALTY_CLEAR_FAILURE',
  },
  PAY_WITH_LOYALTY: fetchTypes('Loyalty/FETCH_PAY_WITH_LOYALTY'),
};
