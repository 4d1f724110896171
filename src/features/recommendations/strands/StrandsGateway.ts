/*
 * Carries the two kinds of request to the rails service: fetching a rail and reporting an event. A
 * fetched answer is checked for a refusal, deserialized, given the shop's currency and mapped to
 * rail products, while the rail's title is left to the caller. A fetch may fail and passes its
 * error on, whereas a lost event is only logged. The `apid` parameter is taken out of the
 * parameters before they are logged.
 */
import { endpointOf, record } from '#/api/endpoint';
import { own } from '#/config/configValues';
import { LocaleService } from '#/i18n/LocaleService';
import { ProductRecommendations } from '#/models/ProductRecommendations';
import { logger } from '#/utils/logger';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { StrandsRecommendationsResponse } from '../models/StrandsRecommendationsResponse';
import { railProductsOf } from '../railProductsOf';
import { StrandsClient } from './StrandsClient';

/** A list, since a purchase names `item` once for each line. */
export type ParameterList = readonly (readonly [name: string, value: string | undefined])[];

interface EventRequest {
  readonly pathParams: { readonly eventType: string };
  readonly params: ParameterList;
}

const endpoint = endpointOf(() => StrandsClient.instance);
const recommend = endpoint('GET', '/recs/item/get.sbs', '', record);
const sendEvent = endpoint('GET', '/event/{eventType}', '', record);

/**
 * The service refuses inside an ordinary answer, by a `code` of 1 in the result, so a request that
 * succeeds still has to be checked.
 */
const isRefusal = (result: unknown): boolean => own(result, 'code') === 1;
/**
 * Works on pairs rather than on an object, so repeated `item` entries all survive into the log.
 */
const withoutKey = (params: ParameterList): ParameterList => params.filter(([name]) => name !== 'apid');

export const StrandsGateway = {
  /** A refusal gives a rail without products; an answer that cannot be read fails. */
  async getRecommendations(params: Readonly<Record<string, string>>): Promise<ProductRecommendations> {
    const response = await recommend({ params });
    // The template is set before the answer is checked, so even the empty rail of a refusal names
    // it.
    const rail = new ProductRecommendations({ template: params.tpl });
    if (!response.result || isRefusal(response.result)) {
      logger.error({ error: 'Empty/error response', params: withoutKey(Object.entries(params)), response });
      return rail;
    }
    const currency = (await LocaleService.getLocaleHelper()).getCurrencySymbol();
    const { recommendations } = ObjectMapper.deserialize(StrandsRecommendationsResponse, response.result);
    // The currency has to be in place before `railProductsOf` reads the recommendations and makes
    // products of them.
    for (const recommendation of recommendations) recommendation.currency = currency;
    rail.products = railProductsOf(recommendations);
    return rail;
  },

  /** Never fails. */
  async trackEvent(request: EventRequest): Promise<void> {
    // Prepared outside the `try`, since both the refusal and the caught error log it in place of
    // the full request.
    const logged = { ...request, params: withoutKey(request.params) };
    try {
      const response = await sendEvent(request);
      if (isRefusal(response.result)) logger.error({ response, payload: logged });
    } catch (error) {
      logger.error({ message: 'Failed to track Strands event', error, event: logged });
    }
  },
};
