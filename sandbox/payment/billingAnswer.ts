import type { FastifyRequest } from 'fastify';
import type { Cart } from '../cart/Cart';
import { cartAnswer } from '../cart/cartAnswer';
import { validationOf } from '../cart/validationOf';
import { addressAnswer, addressBooks } from '../services/addresses';
import { viewerOf } from '../services/products';
import { handoverAnswer } from '../shipping/handoverAnswer';
import type { SandboxState } from '../state';

/** The payment step of a cart whose delivery or collection is settled. */
export function billingAnswer(cart: Cart, request: FastifyRequest, state: SandboxState) {
  const addresses = state.part(addressBooks)(cart.owner, cart.country);
  return {
    cart: cartAnswer(cart, viewerOf(request), state),
    cartValidationResponse: validationOf(cart, state),
    billingAddresses: addresses
      .filter(({ isBilling }) => isBilling)
      .map((address) => addressAnswer(address, cart.country, request.call.language)),
    ...handoverAnswer(cart, request, state),
  };
}
