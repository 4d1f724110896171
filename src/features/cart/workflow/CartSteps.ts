import { spawn, take } from 'redux-saga/effects';
import { HybrisUtils } from '#/api/HybrisUtils';
import { NetworkActionActionTypes } from '#/events/NetworkActions';
import { StoreProviderService } from '#/events/StoreProviderService';
import { ApiClientError } from '#/http/ApiClientError';
import { logger } from '#/utils/logger';
import type { Outcome } from '../../Outcome';
import { type Handler, read, run, type Work } from '../../workflow';
import { isBasketRefused } from '../addOnce';
import { CartActions } from '../CartActions';
import { CartFailures } from '../CartFailures';
import { CartSelector } from '../CartSelector';

function* reloadOnceOnline(): Work {
  while (!StoreProviderService.isNetworkConnected())
    yield take(NetworkActionActionTypes.INTERNET_CHANGE.CHANGE);
  const cart = yield* read(CartSelector.getCart);
  if (cart) yield* run([CartActions.getCart({ cartId: cart.code, guid: cart.guid })]);
}

/** What the basket's handlers share. */
export const CartSteps = {
  /** How often a request begins anew with another basket before it fails. */
  mostRepeats: 2,

  succeeded: (message = 'success'): Outcome => ({ status: true, message }),
  /** Faults inside the backend come without words, and no words would read as no fault. */
  failed: (error: { readonly message: string }): Outcome => ({
    status: false,
    message: error.message || (error instanceof ApiClientError ? CartFailures.unusable().message : ''),
  }),

  /** Runs the handler. A request without a payload fails, and the basket shows an error. */
  orFails: <P>(handler: Handler<P>): Handler<P | undefined> =>
    function* (payload) {
      yield* payload ? handler(payload) : run([CartActions.getCartFailure(HybrisUtils.apiErrorMessage(''))]);
    },
  /** Runs the handler. A request without a payload is left out, and nobody is told. */
  orStops: <P>(handler: Handler<P>): Handler<P | undefined> =>
    function* (payload) {
      if (payload) yield* handler(payload);
      else logger.info('A basket request without a payload is left out');
    },

  /** After a failed change that leaves open what the backend holds. What cannot be removed may be gone already. */
  *reloadAfter(error: unknown, isRemoval = false): Work {
    const isKnown = CartFailures.saysNothingWasDone(error) && !CartFailures.isCartError(error) && !isRemoval;
    if (!isKnown && !isBasketRefused(error)) yield spawn(reloadOnceOnline);
  },
};
