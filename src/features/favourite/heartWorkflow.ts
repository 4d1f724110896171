import { AlertHelper } from '#/alerts/AlertHelper';
import { inBody, siteCall } from '#/api/commerceCall';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { UserTypes } from '#/http/HybrisConstants';
import { I18nService } from '#/i18n/I18nService';
import { CartSteps } from '../cart/workflow/CartSteps';
import { UserSelector } from '../user/UserSelector';
import { every, type Handler, latest, read, run, tell, type Work, waitForShopper } from '../workflow';
import { FavouriteActions as A, type FavouriteChange } from './FavouriteActions';
import { FavouriteHelper } from './FavouriteHelper';
import { FavouriteSelector } from './FavouriteSelector';
import { FavouritesRepository } from './FavouritesRepository';

const readCodes = () => read(FavouriteSelector.getFavouriteProductsIds);

/** The products that are being added or removed, each with the end of its last change. */
const changing = new Map<string, Promise<void>>();

/** Changes of one product reach the backend in the order of the taps; other products do not wait. */
const inTurn = (change: (asked: FavouriteChange) => Work<boolean>): Handler<FavouriteChange> =>
  function* (asked) {
    const { productId, callback, onFailure } = asked;
    const earlier = changing.get(productId);
    let endTurn = () => {};
    const turn = new Promise<void>((end) => {
      endTurn = end;
    });
    changing.set(productId, turn);
    let isDone = false;
    try {
      if (earlier) yield* waitForShopper(earlier);
      isDone = yield* change(asked);
    } catch {
      // Another shopper has taken over, who is told nothing of this.
    } finally {
      if (changing.get(productId) === turn) changing.delete(productId);
      endTurn();
    }
    yield* run([tell(isDone ? callback : onFailure)]);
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

/** The heart fills at once, and empties again if the backend does not follow. */
const addProductToFavourites = inTurn(function* ({ productId, product }) {
  const isNew = !(yield* readCodes()).includes(productId);
  if (isNew) yield* run([A.updateAddFavouriteProductIds(productId)]);
  const isAdded = yield* confirmed(async () =>
    FavouritesRepository.addProductToFavourites(inBody(await siteCall({ productcode: productId }))),
  );
  if (isAdded) yield* run([AnalyticsActions.trackAddToWishlist({ product, productCode: productId })]);
  else if (isNew) {
    const favouriteProductIds = yield* readCodes();
    yield* run([
      A.updateFavouriteProductIds(FavouriteHelper.removeFromFavourites({ productId, favouriteProductIds })),
    ]);
  }
  return isAdded;
});

const removeProductFromFavourites = inTurn(function* ({ productId, product }) {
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
});

async function fetchNewestFirst(): Promise<readonly string[]> {
  const { productCode } = await FavouritesRepository.getProductCodes(await siteCall());
  return [...productCode].reverse();
}

/** The answer may be older than a heart that was tapped meanwhile, as one is right after signing in for it. */
function* getProductCodes(): Work {
  if ((yield* read(UserSelector.getToken))?.user_type === UserTypes.guest) return;
  const before = yield* readCodes();
  const wasChanging = new Set(changing.keys());
  try {
    const fetched = yield* waitForShopper(fetchNewestFirst().catch((error: Error) => error));
    if (fetched instanceof Error)
      return yield* run([A.getProductCodesFailure(CartSteps.failed(fetched).message)]);
    const now = yield* readCodes();
    const isTapped = (code: string) =>
      wasChanging.has(code) || changing.has(code) || before.includes(code) !== now.includes(code);
    yield* run([
      A.updateFavouriteProductIds([...now.filter(isTapped), ...fetched.filter((code) => !isTapped(code))]),
    ]);
  } catch {
    // These were the favourites of the shopper before.
  }
}

/** Which hearts are filled. Every tap runs to its end, or one that fails would leave its heart filled. */
export const heartWorkflow = [
  every(A.addProductToFavourite, addProductToFavourites),
  every(A.saveProductForLater, addProductToFavourites),
  every(A.removeProductFromFavourite, removeProductFromFavourites),
  latest(A.getProductCodes, getProductCodes),
];
