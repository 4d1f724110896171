/*
 * Describes the GET call for delivery terms; callers supply the path's `concept`, and the answer
 * is read into `DeliveryData`.
 */
import { endpoint, modelOf } from '#/api/endpoint';
import { HybrisApiNames } from '#/http/HybrisApiNames';
import { DeliveryData } from './models/DeliveryData';

export const ConceptRepository = {
  getDeliveryAndReturn: endpoint(
    'GET',
    'v2/{siteId}/{language}/concepts/{concept}/getDeliveryInfo',
    HybrisApiNames.concepts.getDeliveryAndReturn,
    modelOf(DeliveryData),
  ),
};
