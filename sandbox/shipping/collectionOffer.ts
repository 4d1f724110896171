import type { FastifyRequest } from 'fastify';
import type { Cart } from '../cart/Cart';
import { customerOf } from '../customers';
import { shopsOf } from '../data/stores';
import { mobiles } from '../mobiles';
import { storeAnswer, storeChoices } from '../services/stores';
import type { SandboxState } from '../state';
import { anonymous } from '../tokens';
import { partnerOffer } from './pickUpPartner';

function contactOf({ owner, country }: Cart, request: FastifyRequest, state: SandboxState) {
  if (owner === anonymous) return {};
  const { firstName, lastName } = customerOf(request.call, state);
  const saved = state.part(storeChoices)(owner, country).contact;
  return {
    customerName: saved?.customerName ?? `${firstName} ${lastName}`.trim(),
    email: owner,
    mobileNumber: saved?.customerMobile ?? state.part(mobiles)(owner, country).number,
  };
}

/** Where a cart can be collected, and by whom. India has no stores for it. */
export function collectionOffer(cart: Cart, request: FastifyRequest, state: SandboxState) {
  const { concept } = request.call.storefront;
  const usual = state.part(storeChoices)(cart.owner, cart.country).names.get(concept);
  const posList = shopsOf(cart.country, concept).map((shop) =>
    storeAnswer(shop, request, shop.name === usual),
  );
  return {
    clickCollectData: { clickCollectEligible: posList.length > 0, posList },
    clickCollectCustomerData: contactOf(cart, request, state),
    ...partnerOffer(cart, request),
  };
}
