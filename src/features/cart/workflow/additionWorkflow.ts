import { put } from 'redux-saga/effects';
import { CommonService } from '#/api/CommonService';
import { HybrisUtils } from '#/api/HybrisUtils';
import { PerformanceReportingHelper } from '#/api/PerformanceReportingHelper';
import { ConfigHelper } from '#/config/ConfigHelper';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { ApiClientError, type ApiClientErrorDetails } from '#/http/ApiClientError';
import { HybrisErrorTypes } from '#/http/HybrisConstants';
import type { Outcome } from '../../Outcome';
import { sameShopper } from '../../sameShopper';
import { every, everyUntil, read, run, shopperRequest, tell, type Work, wait } from '../../workflow';
import { addOnce } from '../addOnce';
import { CartActions as A } from '../CartActions';
import { CartFailures } from '../CartFailures';
import { CartRepository } from '../CartRepository';
import type { Addition, CartIds, DirectPurchase, SeveralAdditions } from '../CartRequests';
import { CartSelector } from '../CartSelector';
import { cartCall } from '../cartCall';
import { CartSteps } from './CartSteps';

const { failed, mostRepeats, orFails, reloadAfter, succeeded } = CartSteps;

/** What an addition is told that was answered, but with nothing added. */
const soldOut: ApiClientErrorDetails = { errors: [], errorType: HybrisErrorTypes.InsufficientStockError };

/** The ids of a basket that the backend knows. */
function* anotherCart(): Work<CartIds> {
  let onCallback: (outcome: Outcome) => void = () => {};
  const made = new Promise<Outcome>((tellMade) => {
    onCallback = tellMade;
  });
  yield put(A.createCart({ onCallback }));
  const { message } = yield* wait(made);
  const cart = yield* read(CartSelector.getCart);
  if (!cart) throw message ? new Error(message) : CartFailures.unusable();
  return { cartId: cart.code, guid: cart.guid };
}

function* report(error: Error): Work {
  const model = yield* wait(PerformanceReportingHelper.getCartAPIErrorModel(error, 'addToCart'));
  yield put(AnalyticsActions.trackInternalAPIError(model));
}

/** Sends goods to the basket; to another one when there is none yet or the backend has lost it. */
function* sendToCart<T>(
  asked: CartIds,
  send: (ids: CartIds) => Promise<T>,
  onLost?: (error: Error) => Work,
): Work<{ readonly answer: T; readonly ids: CartIds; readonly wasLost: boolean }> {
  const isHere = sameShopper();
  let ids = asked.cartId || asked.guid ? { cartId: asked.cartId, guid: asked.guid } : yield* anotherCart();
  for (let repeats = 0; isHere(); repeats++) {
    try {
      const answer = yield* wait(send(ids));
      if (isHere()) return { answer, ids, wasLost: repeats > 0 };
    } catch (error) {
      if (!isHere() || !CartFailures.isCartNotFoundError(error) || repeats >= mostRepeats) throw error;
      if (onLost) yield* onLost(error as Error);
      ids = yield* anotherCart();
    }
  }
  // Whoever shops by now has another basket.
  throw new Error();
}

function* addToCartWorker(addition: Addition): Work {
  const { code, quantity, product, regionCode, getCartFields, callback } = addition;
  const params = { code, fields: 'DEFAULT', qty: quantity, ...(regionCode && { regionCode }) };
  try {
    const goods = [{ productCode: code, quantity }];
    const send = (to: CartIds) =>
      addOnce(to, goods, async () => CartRepository.addToCart(await cartCall(to, params)));
    const { answer, ids, wasLost } = yield* sendToCart(addition, send, report);
    if (CartFailures.isNotToBeHad(answer.statusCode))
      return yield* run([A.createCartFailure(''), tell(callback, { success: false }, soldOut)]);
    yield* run([
      A.addToCartSuccess(),
      A.getCart({ ...ids, fields: wasLost ? 'FULL' : getCartFields || 'BASIC' }),
      ...(product ? [AnalyticsActions.trackAddToCart({ product, quantity })] : []),
      tell(callback, { success: true }),
    ]);
  } catch (thrown) {
    const error = thrown as Error;
    const details = error instanceof ApiClientError ? error.details : { message: error.message };
    yield* run([A.createCartFailure(error.message), tell(callback, { success: false }, details)]);
    yield* reloadAfter(error);
    yield* report(error);
  }
}

function* addProductsToCartWorker(additions: SeveralAdditions): Work {
  const { productsData: data, isProductReference = false, triggerCartCall = true, callback } = additions;
  const params = { isProductReference, fields: 'FULL' };
  try {
    const send = (to: CartIds) =>
      addOnce(to, data.addToCartProductData, async () => {
        const answer = await CartRepository.addMultipleProducts({ ...(await cartCall(to, params)), data });
        if (!answer.statusCode) throw CartFailures.unusable();
        return answer;
      });
    const { answer, ids, wasLost } = yield* sendToCart(additions, send);
    const { statusCode } = answer;
    yield* run([
      A.addProductsToCartSuccess(),
      // A caller that fetches by itself would ask for the lost basket.
      ...(triggerCartCall || wasLost ? [A.getCart({ ...ids, fields: 'BASIC' })] : []),
      ...(CartFailures.isNotToBeHad(statusCode)
        ? [A.createCartFailure(''), tell(callback, statusCode)]
        : [tell(callback)]),
    ]);
  } catch (thrown) {
    const error = thrown as Error;
    yield* run([A.createCartFailure(error.message), tell(callback, error)]);
    yield* reloadAfter(error);
  }
}

const buyNowWorker = shopperRequest(
  async ({ code, quantity }: DirectPurchase) => {
    const appId = ConfigHelper.getAppId();
    const purchase = await CartRepository.buyNow({
      pathParams: await CommonService.getUserBasePathParams(),
      params: { fields: 'FULL', appId },
      data: { qty: quantity, code, appId },
    });
    // Goods that are there all the same can be paid for.
    if (CartFailures.isNotToBeHad(purchase.cartModificationData.statusCode) && !purchase.cart?.hasEntries)
      throw new Error(HybrisUtils.apiErrorMessage(HybrisErrorTypes.InsufficientStockError));
    return purchase;
  },
  (purchase, { onCallback }) => [
    A.buyNowSuccess(purchase),
    tell(onCallback, succeeded()),
    ...(purchase.cart
      ? [AnalyticsActions.trackCheckoutFlow({ step: 1, entries: purchase.cart.entries, isFromBasket: false })]
      : []),
  ],
  ({ message }, { onCallback }) => [A.buyNowFailure(message), tell(onCallback, failed({ message: 'fail' }))],
);

/** Goods on their way into the basket, or past it. */
export const additionWorkflow = [
  every(A.addToCart, orFails(addToCartWorker)),
  every(A.addProductsToCart, orFails(addProductsToCartWorker)),
  everyUntil(A.beginCheckout.type)(A.buyNow, orFails(buyNowWorker)),
];
