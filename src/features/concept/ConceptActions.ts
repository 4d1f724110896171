/*
 * Makes the three actions of a delivery fetch: a start without payload, a success with the
 * `DeliveryData` and a failure with the message.
 */
import { bare, withError, withModel } from '../actionCreators';
import { ConceptActionTypes } from './ConceptActionTypes';
import type { DeliveryData } from './models/DeliveryData';

const { DELIVERY } = ConceptActionTypes;

export const ConceptActions = {
  getDeliveryAndReturn: bare(DELIVERY.FETCH_DELIVERY),
  getDeliveryAndReturnSuccess: withModel<DeliveryData>(DELIVERY.FETCH_DELIVERY_SUCCESS),
  getDeliveryAndReturnFailure: withError(DELIVERY.FETCH_DELIVERY_FAILURE),
};
