import type { FastifyRequest } from 'fastify';
import { billOf } from '../cart/billOf';
import type { Cart } from '../cart/Cart';
import { Money } from '../cart/Money';
import type { Station } from '../data/stations';
import type { SandboxState } from '../state';
import { type Language, originOf } from '../storefront';
import { charges } from './charges';

export const partnerKey = 'sandbox-pickup-key';
export const partnerPath = '/pickup-points/api/v0.2/client/collectionpoint';

/** The station that a cart has been told of. */
export const chosenStations = () => new WeakMap<Cart, Station | undefined>();

/** The partner's terms. Whether the shopper is offered them, the storefront's configuration decides. */
export function partnerOffer({ country }: Cart, request: FastifyRequest) {
  const money = new Money(country);
  return {
    fodelCodOptionAvailable: country === 'ae',
    tvgCollectionPointPartnerDetailsData: {
      appKey: partnerKey,
      methodType: 'GET',
      url: originOf(request) + partnerPath,
      country: country.toUpperCase(),
      collectionDeliveryCost: money.priceOfDirhams(charges.pickUp),
      freeDeliveryThreshold: money.priceOfDirhams(charges.pickUpFreeFrom),
    },
  };
}

/** In dirhams. */
export function pickUpCharge(cart: Cart, state: SandboxState): number {
  const { subTotal, money } = billOf(cart, state);
  return subTotal >= money.ofDirhams(charges.pickUpFreeFrom) ? 0 : charges.pickUp;
}

/** A station as the commerce backend tells of it: in the form of a store. */
export const collectionPointAnswer = (
  { id, name, address, hours, position }: Station,
  language: Language,
) => ({
  name: id,
  displayName: name[language],
  workingHours: hours[language],
  isClickCollect: true,
  geoPoint: position,
  address: { line1: address[language], formattedAddress: address[language] },
});
