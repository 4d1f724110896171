import type { Loyalty } from '#/models/Loyalty';
import type { JsonRecord } from '#/utils/ObjectMapper';
import { bare, withError, withModel, withPayload } from '../actionCreators';
import type { Callback } from '../Outcome';
import { LoyaltyActionTypes } from './LoyaltyActionTypes';
import type { LoyaltyCountryRegion } from './models/LoyaltyCountryRegion';
import type { LoyaltyPass } from './models/LoyaltyPass';

const { COUNTRY_REGION, LOYALTY, LOYALTY_PASS, LINK_LOYALTY, PAY_WITH_LOYALTY } = LoyaltyActionTypes;

export interface LoyaltyRequest {
  /** The older service when there is none. */
  readonly apiVersion?: 'v3';
  readonly callback?: Callback;
}
export interface PointsPayment {
  /** The basket's code. */
  readonly cartId: string;
  /** None takes the points back. */
  readonly redeemPoints?: number;
  readonly onCallback: Callback;
}

export const LoyaltyActions = {
  getLoyaltyCountriesAndRegions: bare(COUNTRY_REGION.FETCH),
  getLoyaltyCountriesAndRegionsSuccess: withModel<LoyaltyCountryRegion>(COUNTRY_REGION.FETCH_SUCCESS),
  getLoyaltyCountriesAndRegionsFailure: withError(COUNTRY_REGION.FETCH_FAILURE),

  getLoyalty: withPayload<LoyaltyRequest | undefined>(LOYALTY.FETCH),
  getLoyaltySuccess: withModel<Loyalty>(LOYALTY.FETCH_SUCCESS),
  /** The same for a record as the programme answered it. */
  saveLoyalty: withPayload<JsonRecord>(LOYALTY.FETCH_SUCCESS),
  getLoyaltyFailure: withError(LOYALTY.FETCH_FAILURE),
  /** Asks the screen that shows the record to fetch it again. */
  refreshLoyalty: bare(LOYALTY.REFRESH),

  getLoyaltyPass: bare(LOYALTY_PASS.FETCH),
  getLoyaltyPassSuccess: withModel<LoyaltyPass>(LOYALTY_PASS.FETCH_SUCCESS),
  getLoyaltyPassFailure: withError(LOYALTY_PASS.FETCH_FAILURE),

  saveLoyaltyToLink: withPayload<JsonRecord>(LINK_LOYALTY.SAVE),
  resetLoyaltyToLink: bare(LINK_LOYALTY.RESET),
  /** Unlinks the programme account. */
  clearLoyaltyToLink: withPayload<LoyaltyRequest | undefined>(LINK_LOYALTY.CLEAR),
  clearLoyaltyToLinkSuccess: withPayload<unknown>(LINK_LOYALTY.CLEAR_SUCCESS),
  clearLoyaltyToLinkFailure: withError(LINK_LOYALTY.CLEAR_FAILURE),

  payWithLoyalty: withPayload<PointsPayment>(PAY_WITH_LOYALTY.FETCH),
  /** Carries the basket's record, which the basket's slice takes. */
  payWithLoyaltySuccess: withPayload<JsonRecord>(PAY_WITH_LOYALTY.FETCH_SUCCESS),
  payWithLoyaltyFailure: withError(PAY_WITH_LOYALTY.FETCH_FAILURE),
};
