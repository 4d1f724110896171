import { AlertHelper } from '#/alerts/AlertHelper';
import { inBody, siteCall } from '#/api/commerceCall';
import { UserRepository } from '#/api/UserRepository';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { I18nService } from '#/i18n/I18nService';
import { UserSelector } from '../user/UserSelector';
import {
  every,
  type Handler,
  inTurn,
  latest,
  read,
  run,
  shopperRequest,
  tell,
  type Work,
  waitForShopper,
} from '../workflow';
import { FavouriteActions as A, type FavouriteChange } from './FavouriteActions';
import { FavouriteHelper } from './FavouriteHelper';
import { FavouriteSelector } from './FavouriteSelector';
import { FavouritesRepository } from './FavouritesRepository';
import { heartTurns } from './heartTurns';

const readCodes = () => read(FavouriteSelector.getFavouriteProductsIds);

/** Tells the asker how it ended. What failed may have been done all the same, so the backend is asked. */
const change = (steps: (asked: FavouriteChange) => Work<boolean>): Handler<FavouriteChange> =>
  function* (asked) {
    let isDone = false;
    try {
      isDone = yield* steps(asked);
      if (!isDone) yield* run([A.getProductCodes()]);
    } catch {
      // Another shopper has taken over, who is told nothing of this.
    }
    yield* run([tell(isDone ? asked.callback : asked.onFailure)]);
  };

/** Whether the backend did it; the shopper is told why not. */
function* confirmed(send: () => Promise<{ readonly success: boolean }>): Work<boolean> {
  const message = yield* waitForShopper(
    send().then(
      ({ success }) => (success ? undefined : I18nService.t('common:addOrRemoveFavouritesError')),
      (error: Error) => error.message,
    ),
  );
  if (message !== undefined) AlertHelper.error({ title: '', message });
  return message === undefined;
}

/** Whether the heart was empty. */
function* fill(productId: string): Work<boolean> {
  const isNew = !(yield* readCodes()).includes(productId);
  if (isNew) yield* run([A.updateAddFavouriteProductIds(productId)]);
  return isNew;
}

/** The heart fills at once, and empties again if the backend does not follow. */
const addProductToFavourites = change(function* ({ productId, product }) {
  const isNew = yield* fill(productId);
  const isAdded = yield* inTurn(heartTurns.of(productId), () =>
    confirmed(async () =>
      FavouritesRepository.addProductToFavourites(inBody(await siteCall({ productcode: productId }))),
    ),
  );
  if (isAdded) {
    yield* fill(productId); // a removal that was on its way has emptied it
    yield* run([AnalyticsActions.trackAddToWishlist({ product, productCode: productId })]);
  } else if (isNew) {
    const favouriteProductIds = yield* readCodes();
    yield* run([
      A.updateFavouriteProductIds(FavouriteHelper.removeFromFavourites({ productId, favouriteProductIds })),
    ]);
  }
  return isAdded;
});

const removeProductFromFavourites = change(({ productId, product }) =>
  inTurn(heartTurns.of(productId), function* () {
    // A heart stays filled until the backend has answered, which invites a second tap.
    if (!(yield* readCodes()).includes(productId)) return true;
    const isRemoved = yield* confirmed(async () =>
      FavouritesRepository.removeProductFromFavourites(await siteCall({ productcode: productId })),
    );
    if (isRemoved)
      yield* run([
        A.removeProductFromFavouriteSuccess(productId),
        AnalyticsActions.trackRemoveFromWishlist({ product, productCode: productId }),
      ]);
    return isRemoved;
  }),
);

/** Hearts that are filled after the press stay. */
function* removeAll(): Work {
  const codes = yield* readCodes();
  yield* shopperRequest(
    () => heartTurns.changeAll(async () => UserRepository.removeAllFavourites(await siteCall())),
    () => [A.removeAllFavouritesSuccess(codes)],
    ({ message }) => [
      A.removeAllFavouritesFailure(message),
      // Another shopper, who has taken over, is told nothing.
      ...(message ? [() => AlertHelper.error({ title: '', message }), A.getProductCodes()] : []),
    ],
  )(undefined);
}

const fetchCodes = shopperRequest(
  () => heartTurns.read(async () => FavouritesRepository.getProductCodes(await siteCall())),
  ({ productCode }) => [A.updateFavouriteProductIds([...productCode].reverse())],
  ({ message }) => [A.getProductCodesFailure(message)],
);

/** Which hearts are filled. Every tap runs to its end, or one that fails would leave its heart filled. */
export const heartWorkflow = [
  every(A.addProductToFavourite, addProductToFavourites),
  every(A.saveProductForLater, addProductToFavourites),
  every(A.removeProductFromFavourite, removeProductFromFavourites),
  every(A.removeAllFavouriteItem, removeAll),
  latest(A.getProductCodes, function* () {
    if (yield* read(UserSelector.isUserLoggedIn)) yield* fetchCodes(undefined);
  }),
];
