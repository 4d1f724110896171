import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { StorageService } from '#/api/StorageService';
import { isCustomer, type UserTokenRecord } from '#/api/UserTokenRecord';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { CommonActions } from '#/events/CommonActions';
import { forgetWebPages } from '#/platform/device/forgetWebPages';
import { CartIdStorage } from '#/storage/CartIdStorage';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { logger } from '#/utils/logger';
import { CartActions } from '../cart/CartActions';
import { FavouriteActions } from '../favourite/FavouriteActions';
import { shopContent } from '../home/shopContent';
import type { Callback } from '../Outcome';
import {
  asError,
  type Handler,
  latest,
  read,
  request,
  run,
  tell,
  type Work,
  wait,
  waitForAny,
} from '../workflow';
import { type SaveToken, UserActions } from './UserActions';
import { UserSelector } from './UserSelector';

const { noop } = FunctionUtils;
const done = { status: true, message: '' };
const refused = { status: false, message: '' };

/** Brings the guest's basket back, or makes a new one. A store that cannot be read fails no sign-in. */
async function guestCart() {
  const id = await CartIdStorage.getGuestCartId().catch(noop);
  return id
    ? CartActions.getCart({ guid: id.guid, cartId: id.code, fields: 'BASIC' })
    : CartActions.createCart({ onCallback: noop });
}

const whenAsked = <P>(handler: Handler<P>): Handler<P | undefined> =>
  function* (payload) {
    if (payload) yield* handler(payload);
    else logger.info('A sign-in request without a payload is left out');
  };

const loginGuest = request(
  async (_: { readonly callback?: Callback }) => {
    const token = await HybrisAuthenticationService.loginGuest();
    return { token, cart: await guestCart() };
  },
  ({ token, cart }, { callback }) =>
    isCustomer(token)
      ? [tell(callback, refused)]
      : [UserActions.loginGuestSuccess(token), tell(callback, done), cart],
  ({ message }, { callback }) => [tell(callback, refused), UserActions.loginGuestFailure(message)],
);

/** The guest sign-in at the end reports to the callback. */
function* logoutUser({ callback }: { readonly callback?: Callback }) {
  try {
    const isLoggedIn = yield* read(UserSelector.isUserLoggedIn);
    yield* wait(HybrisAuthenticationService.flushTokens());
    yield* wait(StorageService.forgetShopper(isLoggedIn));
    yield* run([
      CommonActions.resetUserState(),
      UserActions.loginGuest({ callback }),
      AnalyticsActions.trackSignOut(),
    ]);
  } catch (error) {
    logger.warn(`Failed to logout user. Error: ${error}`);
    tell(callback, refused)();
  }
}

/**
 * A sibling app's sign-out ends the customer's identity at the trackers' vendors and on web sites here too, before they
 * are told of the next one: that may be somebody who signs in while the app still follows the sign-out.
 */
function* followSiblingsSignOut(): Work {
  if (!(yield* wait(LocalStorage.get(LocalStorageKeys.CUSTOMER_LEFT).catch(noop)))) return;
  yield* run([AnalyticsActions.trackSignOut()]);
  yield* wait(forgetWebPages());
  yield* wait(LocalStorage.remove(LocalStorageKeys.CUSTOMER_LEFT));
}

/** A kept token is enough to go on. Its customer's profile gets the time to answer, as it shows a token that ran out. */
function* resumeCustomer(token: UserTokenRecord, callback: Callback | undefined): Work {
  yield* run([UserActions.saveUserToken({ token })]);
  yield* waitForAny(UserActions.fetchUserProfileSuccess, UserActions.fetchUserProfileFailure);
  tell(callback, isCustomer(yield* read(UserSelector.getToken)) ? done : refused)();
}

interface Renewal {
  readonly callback?: Callback;
  readonly initialCall?: boolean;
}

function* refreshTokens({ callback, initialCall }: Renewal): Work {
  try {
    yield* followSiblingsSignOut();
    const token = yield* wait(HybrisAuthenticationService.refreshTokens(initialCall));
    if (isCustomer(token)) return yield* resumeCustomer(token, callback);
    const cart = yield* wait(guestCart());
    yield* run([UserActions.loginGuestSuccess(token), tell(callback, done), cart]);
  } catch (error) {
    tell(callback, refused)();
    yield* run([UserActions.refreshTokensFailure(asError(error).message)]);
  }
}

const completeSignIn = request(
  (_: SaveToken) => guestCart(),
  (cart, { token: { password: _, ...token }, authCallback, onCartCallback, basketLogin }) =>
    isCustomer(token)
      ? [
          UserActions.loginUserSuccess(token),
          UserActions.fetchUserProfile(authCallback),
          FavouriteActions.getProductCodes(),
          CartActions.createCart({
            onCallback: onCartCallback ?? noop,
            basketLogin: basketLogin ?? false,
          }),
        ]
      : [UserActions.loginGuestSuccess(token), cart, tell(authCallback, done)],
  ({ message }, { callback }) => [
    UserActions.fetchUserProfileFailure(message),
    tell(callback, { status: false, message }),
  ],
);

/** Whoever signs in over another customer, whose profile may never have come, finds nothing of them. */
function* saveUserToken(payload: SaveToken) {
  yield* followSiblingsSignOut();
  const held = yield* read(UserSelector.getToken);
  const isAnother = isCustomer(held) && held.username !== payload.token.username;
  if (isAnother) {
    yield* wait(forgetWebPages());
    yield* run([CommonActions.resetUserState()]);
  }
  yield* completeSignIn(payload);
  if (isAnother) yield* run(shopContent());
}

export const signInWorkflow = [
  latest(UserActions.loginGuest, whenAsked(loginGuest)),
  latest(UserActions.logoutUser, logoutUser),
  latest(UserActions.refreshTokens, whenAsked(refreshTokens)),
  latest(UserActions.saveUserToken, saveUserToken),
];
