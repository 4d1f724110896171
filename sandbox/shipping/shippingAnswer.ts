import type { FastifyRequest } from 'fastify';
import type { Cart } from '../cart/Cart';
import { cartAnswer } from '../cart/cartAnswer';
import { validationOf } from '../cart/validationOf';
import { addressAnswer, addressBooks } from '../services/addresses';
import { regionAnswers } from '../services/places';
import { creditOf } from '../services/wallet';
import type { SandboxState } from '../state';
import { anonymous } from '../tokens';
import { viewerOf } from '../viewerOf';
import { collectionOffer } from './collectionOffer';
import { estimateOf } from './deliveryTime';
import { sameDay } from './sameDay';
import { deliveryDataAnswer } from './slotAnswers';

/** The shipping step of a basket or of a product that is bought right away. */
export function shippingAnswer(cart: Cart, request: FastifyRequest, state: SandboxState) {
  const { language } = request.call;
  const { owner, country } = cart;
  const guestUser = owner === anonymous;
  return {
    cart: cartAnswer(cart, viewerOf(request), state),
    cartValidationResponse: validationOf(cart, state),
    guestUser,
    shippingAddress: state
      .part(addressBooks)(owner, country)
      .map((address) => addressAnswer(address, country, language)),
    regions: regionAnswers(country, language),
    tvgDeliveryData: deliveryDataAnswer(cart, state),
    cartEligibleForSamedayDelivery: state.part(sameDay).takes(cart),
    deliveryEstimateServiceEnabled: true,
    deliveryEstimateMessage: estimateOf(cart, state),
    cardOptionAvailable: true,
    codOptionAvailable: true,
    isWalletEnabled: !guestUser,
    isWalletRedeemEligible: creditOf(cart, state) > 0,
    ...collectionOffer(cart, request, state),
  };
}
