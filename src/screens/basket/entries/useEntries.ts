import { useEffect, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { failureText } from '#/components/hooks/failureText';
import { ConfigHelper } from '#/config/ConfigHelper';
import { ask } from '#/features/ask';
import { BasketLines } from '#/features/cart/BasketLines';
import { basketAtRest } from '#/features/cart/basketAtRest';
import { CartSelector } from '#/features/cart/CartSelector';
import { type Departure, type Waiting, WaitingLines } from '#/features/cart/WaitingLines';
import { FavouriteActions } from '#/features/favourite/FavouriteActions';
import { sameShopper } from '#/features/sameShopper';
import { UserSelector } from '#/features/user/UserSelector';
import { I18nService } from '#/i18n/I18nService';
import { NavigationUtils } from '#/links/NavigationUtils';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { StackNames } from '#/navigation/StackNames';
import { basketEvents } from '../basketEvents';
import { tellFailure } from '../tellFailure';
import { useBasketStore } from '../useBasketStore';
import type { BasketTracking } from '../useBasketTracking';
import type { Line } from './sectionsOf';

export type LineActions = ReturnType<typeof useEntries>['actions'];

const undoWindow = (kind?: Departure) =>
  kind === 'save' ? ConfigHelper.getSaveUndoTimer() : ConfigHelper.getRemoveUndoTimer();

/** Tells of a failure, but nobody who has taken the phone over since. */
function telling(): (failure: unknown) => void {
  const isHere = sameShopper();
  return (failure) => {
    if (isHere()) tellFailure(failureText(failure));
  };
}

/** What can be done with a line of the basket. `actions` keep their identity. */
export function useEntries(tracking: BasketTracking) {
  const store = useBasketStore();
  const navigation = useAppNavigation();
  const [waiting, setWaiting] = useState<Waiting>({});
  const [isSending, setSending] = useState(false);
  /** Of each quantity on its way, whether its shopper is still here. */
  const [changes, setChanges] = useState<readonly (() => boolean)[]>([]);
  const isChanging = useSelector(() => changes.some((isHere) => isHere()));
  const [leaving] = useState(
    () =>
      new WaitingLines((lines, isOneSending) => {
        setWaiting(Object.fromEntries(Object.entries(lines).filter(([, kind]) => undoWindow(kind) > 0)));
        setSending(isOneSending);
      }),
  );

  useEffect(() => store.subscribe(() => leaving.forgetOthers()), [store, leaving]);

  const actions = useMemo(() => {
    const hasCart = () => !!CartSelector.getCart.record(store.getState());

    const saveAsFavourite = (productId: string) =>
      ask<boolean>(store.dispatch, (isSaved) =>
        FavouriteActions.saveProductForLater({
          productId,
          callback: () => isSaved(true),
          onFailure: () => isSaved(false),
        }),
      );

    /** Not the whole line: the product may have other cards, and be put back before the removal is sent. */
    async function piecesToGo(
      { code, place, quantity, pieces }: Line,
      kind: Departure,
      isMerged?: Promise<void>,
    ): Promise<number> {
      // A line of one card that goes at once goes whole, and waits for no count.
      if (kind === 'remove' && !undoWindow(kind) && quantity === pieces) return Number.POSITIVE_INFINITY;
      await isMerged;
      const held = await BasketLines.count(store, code, place).catch(() => pieces);
      return held && Math.max(held - (pieces - quantity), 1);
    }

    function letGo(line: Line, kind: Departure, isMerged?: Promise<void>): void {
      const isHere = sameShopper();
      const tell = telling();
      const counted = piecesToGo(line, kind, isMerged);
      async function send(): Promise<void> {
        const pieces = await counted;
        // Right after a sign-in the guest's lines are still on their way into the customer's basket.
        await basketAtRest(store);
        if (!isHere()) return;
        if (kind === 'save' && !(await saveAsFavourite(line.favouriteCode))) return;
        const entry = await BasketLines.remove(store, line.code, line.place, pieces);
        if (!entry || !isHere()) return;
        AlertHelper.success({ title: I18nService.t('checkOut:removedFromBasket') });
        tracking.send(basketEvents.removed(entry));
      }
      leaving.add(line.id, kind, undoWindow(kind), () => send().catch(tell));
    }

    return {
      remove: (line: Line) => (hasCart() ? letGo(line, 'remove') : tellFailure()),
      saveForLater(line: Line): void {
        if (UserSelector.isUserLoggedIn(store.getState())) letGo(line, 'save');
        else
          navigation.navigate(RouteNames.signIn, {
            showFavourites: true,
            addProductToFavourite: () => letGo(line, 'save', basketAtRest(store)),
          });
      },
      undo: ({ id }: Line) => void leaving.undo(id),

      /** The backend wants the count of all the line's cards. */
      async setQuantity({ code, place, name, pieces, quantity }: Line, picked: number): Promise<void> {
        if (!hasCart()) return tellFailure();
        const total = pieces + picked - quantity;
        tracking.send(basketEvents.quantityChanged(name));
        const isHere = sameShopper();
        setChanges((all) => [...all, isHere]);
        await BasketLines.setQuantity(store, code, total, place).catch(telling());
        setChanges((all) => all.filter((one) => one !== isHere));
      },

      openProduct: ({ code, name }: Line) =>
        NavigationUtils.navigateToConceptsPDP({
          code,
          name,
          presentRouteName: RouteNames.basket,
          navigation,
        }),
      browsePromotion(link: string): void {
        const searchCriteria = NavigationUtils.getSearchParameters(link);
        NavigationUtils.navigateToProductSearchScreen(navigation, StackNames.basket, { searchCriteria });
        tracking.send(basketEvents.promotionBrowsed());
      },
    };
  }, [store, navigation, tracking, leaving]);

  return { actions, waiting, isBusy: isSending || isChanging, endWaits: () => leaving.sendAll() };
}
