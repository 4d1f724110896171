import { Price } from '#/models/Price';
import { maybe, model, text } from '#/utils/model';

/** The terms of the partner that runs the pickup points. */
export class CollectionPointPartnerDetails extends model('tvgCollectionPointPartnerDetailsData', {
  appKey: text('appKey'),
  methodType: text('methodType'),
  /** Empty where the partner is not offered. */
  baseUrl: text('url'),
  collectionDeliveryCost: maybe(() => Price, 'collectionDeliveryCost'),
  country: text('country'),
  freeDeliveryThreshold: maybe(() => Price, 'freeDeliveryThreshold'),
}) {}
