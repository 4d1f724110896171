import { AnalyticsActions } from '#/events/AnalyticsActions';
import { CommonActionTypes } from '#/events/CommonActions';
import type { Loyalty } from '#/models/Loyalty';
import { LoyaltyMemberLinkingStatus } from '#/models/LoyaltyMemberLinkingStatus';
import { logger } from '#/utils/logger';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { basketTurns } from '../cart/basketTurns';
import { CartService } from '../cart/CartService';
import { CartSteps } from '../cart/workflow/CartSteps';
import {
  latestUntil,
  read,
  request,
  run,
  shopperRequest,
  tell,
  type Work,
  waitForShopper,
  watcher,
} from '../workflow';
import { LoyaltyActions as A, type LoyaltyRequest, type PointsPayment } from './LoyaltyActions';
import { LoyaltyRepository } from './LoyaltyRepository';
import { LoyaltySelector } from './LoyaltySelector';
import { LoyaltyService } from './LoyaltyService';
import { loyaltyCall } from './loyaltyCall';

const { query, form, level } = loyaltyCall;
const done = { status: true, message: '' };
const notDone = { status: false, message: '' };

function needed(loyalty: Loyalty | undefined): Loyalty {
  if (!loyalty) throw new Error('No loyalty for User');
  return loyalty;
}

const getCountryRegions = request(
  LoyaltyService.getCountryRegions,
  (lists) => [A.getLoyaltyCountriesAndRegionsSuccess(lists)],
  ({ message }) => [A.getLoyaltyCountriesAndRegionsFailure(message)],
);

const getLoyalty = shopperRequest(
  ({ apiVersion }: LoyaltyRequest | undefined = {}) => LoyaltyService.getLoyaltyForUser(apiVersion),
  (loyalty, asked) => {
    const isLinked = loyalty.memberLinkingStatus === LoyaltyMemberLinkingStatus.Linked;
    return [
      A.getLoyaltySuccess(loyalty),
      ...(isLinked && loyalty.cardNumber
        ? [AnalyticsActions.trackLoyaltyID({ value: loyalty.cardNumber })]
        : []),
      tell(asked?.callback, done),
      ...(isLinked && PlatformUtils.isIOS() ? [A.getLoyaltyPass()] : []),
    ];
  },
  ({ message }, asked) => [A.getLoyaltyFailure(message), tell(asked?.callback, notDone)],
);

function* getLoyaltyPass(): Work {
  yield* shopperRequest(
    async (loyalty?: Loyalty) => {
      const {
        cardNumber,
        displayName: name,
        pointsAvailable: balancePoint,
        tierStatus: tier,
      } = needed(loyalty);
      const data = { cardNumber, name, balancePoint, tier };
      return LoyaltyRepository.getLoyaltyPass({ ...(await query({ fields: 'FULL' })), data });
    },
    (pass) => [A.getLoyaltyPassSuccess(pass)],
    ({ message }) => [A.getLoyaltyPassFailure(message)],
  )(yield* read(LoyaltySelector.loyalty));
}

function* unlink({ apiVersion, callback }: LoyaltyRequest | undefined = {}): Work {
  yield* shopperRequest(
    async (loyalty?: Loyalty) => {
      needed(loyalty);
      return LoyaltyRepository.unlinkLoyaltyCard(await form(level(apiVersion), apiVersion));
    },
    (answer) => [
      A.clearLoyaltyToLinkSuccess(answer),
      AnalyticsActions.trackLoyaltyID({ value: '' }),
      tell(callback, done),
    ],
    ({ message }, loyalty) => [
      A.clearLoyaltyToLinkFailure(message),
      tell(callback, notDone),
      // Of the record only its state: the rest is personal.
      () =>
        logger.error({
          message: 'Failed to unlink loyalty',
          loyalty: loyalty?.memberLinkingStatus,
          error: message,
        }),
    ],
  )(yield* read(LoyaltySelector.loyalty));
}

async function redeem({ cartId, redeemPoints = 0 }: PointsPayment) {
  const { cart } = LoyaltyService.handleV3LoyaltyResponse(
    await LoyaltyRepository.payWithLoyalty(await form({ cartId, redeemPoints, fields: 'FULL' })),
  );
  return CartService.cartRecord(basketTurns.whole(cart), { cartId });
}

function* payWithLoyalty(payment: PointsPayment): Work {
  try {
    const cart = yield* waitForShopper(basketTurns.run(() => redeem(payment)));
    yield* run([
      A.payWithLoyaltySuccess(cart),
      tell(payment.onCallback, CartSteps.succeeded('successfully paid')),
    ]);
  } catch (error) {
    const outcome = CartSteps.failed(error as Error);
    yield* run([A.payWithLoyaltyFailure(outcome.message), tell(payment.onCallback, outcome)]);
    yield* CartSteps.reloadAfter(error);
  }
}

/** No card and no balance reaches the customer who comes next. */
const latest = latestUntil(CommonActionTypes.RESET_USER_STATE);

export const watchLoyalty = watcher(
  latest(A.getLoyaltyCountriesAndRegions, getCountryRegions),
  latest(A.getLoyalty, getLoyalty),
  latest(A.getLoyaltyPass, getLoyaltyPass),
  latest(A.clearLoyaltyToLink, unlink),
  latest(A.payWithLoyalty, CartSteps.orFails(payWithLoyalty)),
);
