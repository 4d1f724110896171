import { Loyalty } from '#/models/Loyalty';
import { logger } from '#/utils/logger';
import { type JsonRecord, MappingError, ObjectMapper } from '#/utils/ObjectMapper';
import { modelSelector, selectModel } from '../modelSelector';
import type { LoyaltyState } from './LoyaltyState';
import { LoyaltyCountryRegion } from './models/LoyaltyCountryRegion';
import { LoyaltyPass } from './models/LoyaltyPass';

interface WithLoyalty {
  readonly loyalty: LoyaltyState;
}

const loading = (key: keyof LoyaltyState['loaders']) => (state: WithLoyalty) => state.loyalty.loaders[key];
const error = (key: keyof LoyaltyState['error']) => (state: WithLoyalty) => state.loyalty.error[key];

/** Screens save the programme's answers as they come; an incomplete one must not bring the screens down. */
function account(record: JsonRecord | null): Loyalty | undefined {
  try {
    return record ? ObjectMapper.deserialize(Loyalty, record) : undefined;
  } catch (failure) {
    if (!(failure instanceof MappingError)) throw failure;
    logger.error(failure.message);
    return undefined;
  }
}

/** Reads the `loyalty` slice. Screens take the models through `useModel`. */
export const LoyaltySelector = {
  countryRegions: selectModel(LoyaltyCountryRegion, ({ loyalty }: WithLoyalty) => loyalty.countryRegions),
  countryRegionsError: error('countryRegions'),
  countryRegionsLoading: loading('countryRegions'),

  loyalty: modelSelector(({ loyalty }: WithLoyalty) => loyalty.loyalty, account),
  loyaltyError: error('loyalty'),
  loyaltyLoading: loading('loyalty'),
  loyaltyShouldRefresh: ({ loyalty }: WithLoyalty) => loyalty.refresh.loyalty,

  loyaltyPass: selectModel(LoyaltyPass, ({ loyalty }: WithLoyalty) => loyalty.loyaltyPass),
  loyaltyPassError: error('loyaltyPass'),
  loyaltyPassLoading: loading('loyaltyPass'),

  loyaltyToLink: modelSelector(({ loyalty }: WithLoyalty) => loyalty.loyaltyToLink, account),
  clearLoyaltyToLinkLoading: loading('clearLoyaltyToLink'),

  payWithLoyaltyLoading: loading('payWithLoyalty'),
};
