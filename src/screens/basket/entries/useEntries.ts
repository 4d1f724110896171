import { useMemo, useState } from 'react';
import { AlertHelper } from '#/alerts/AlertHelper';
import { failureText } from '#/components/hooks/failureText';
import { ConfigHelper } from '#/config/ConfigHelper';
import { ask } from '#/features/ask';
import { BasketLines } from '#/features/cart/BasketLines';
import { basketAtRest } from '#/features/cart/basketAtRest';
import { CartSelector } from '#/features/cart/CartSelector';
import { type Departure, type Waiting, WaitingLines } from '#/features/cart/WaitingLines';
import { FavouriteActions } from '#/features/favourite/FavouriteActions';
import type { SignInParams } from '#/features/user/auth/SignInParams';
import { UserSelector } from '#/features/user/UserSelector';
import { I18nService } from '#/i18n/I18nService';
import { NavigationUtils } from '#/links/NavigationUtils';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { StackNames } from '#/navigation/StackNames';
import { sumOfAmounts } from '#/utils/sumOfAmounts';
import { basketEvents } from '../basketEvents';
import { tellFailure } from '../tellFailure';
import { useBasketStore } from '../useBasketStore';
import type { BasketTracking } from '../useBasketTracking';
import type { Line } from './sectionsOf';

export type LineActions = ReturnType<typeof useEntries>['actions'];

const undoWindow = (kind?: Departure) =>
  kind === 'save' ? ConfigHelper.getSaveUndoTimer() : ConfigHelper.getRemoveUndoTimer();
const told = (failure: unknown) => tellFailure(failureText(failure));

/** What can be done with a line of the basket. `actions` keep their identity. */
export function useEntries(tracking: BasketTracking) {
  const store = useBasketStore();
  const navigation = useAppNavigation();
  const [waiting, setWaiting] = useState<Waiting>({});
  const [isSending, setSending] = useState(false);
  const [changes, setChanges] = useState(0);
  const [leaving] = useState(
    () =>
      new WaitingLines((lines, isOneSending) => {
        setWaiting(Object.fromEntries(Object.entries(lines).filter(([, kind]) => undoWindow(kind) > 0)));
        setSending(isOneSending);
      }),
  );

  const actions = useMemo(() => {
    const hasCart = () => !!CartSelector.getCart.record(store.getState());
    const linesOf = (code: string) =>
      CartSelector.getBasketData(store.getState())?.cartEntries.filter((it) => it.productCode === code) ?? [];
    const customer = () =>
      UserSelector.isUserLoggedIn(store.getState())
        ? UserSelector.getToken(store.getState())?.username
        : undefined;

    const saveAsFavourite = (code: string) =>
      ask<boolean>(store.dispatch, (isSaved) =>
        FavouriteActions.saveProductForLater({
          productId: linesOf(code)[0]?.product.colorVariantCode || code,
          callback: () => isSaved(true),
          onFailure: () => isSaved(false),
        }),
      );

    function letGo(code: string, kind: Departure): void {
      const owner = customer();
      async function send(): Promise<void> {
        // Right after a sign-in the guest's lines are still on their way into the customer's basket.
        await basketAtRest(store);
        if (owner !== undefined && owner !== customer()) return;
        if (kind === 'save' && !(await saveAsFavourite(code))) return;
        const entry = await BasketLines.remove(store, code);
        if (!entry) return;
        AlertHelper.success({ title: I18nService.t('checkOut:removedFromBasket') });
        tracking.send(basketEvents.removed(entry));
      }
      leaving.add(code, kind, undoWindow(kind), () => send().catch(told));
    }

    return {
      remove: ({ code }: Line) => (hasCart() ? letGo(code, 'remove') : tellFailure()),
      saveForLater({ code }: Line): void {
        const addProductToFavourite = () => letGo(code, 'save');
        if (UserSelector.isUserLoggedIn(store.getState())) addProductToFavourite();
        else
          navigation.navigate(RouteNames.signIn, {
            showFavourites: true,
            addProductToFavourite,
          } satisfies SignInParams);
      },
      undo: ({ code }: Line) => void leaving.undo(code),

      /** A promotion may have spread the product over several cards; the backend wants the count of all. */
      async setQuantity({ code, name, quantity }: Line, picked: number): Promise<void> {
        if (!hasCart()) return tellFailure();
        const total = sumOfAmounts(linesOf(code).map((it) => it.quantity)) + picked - quantity;
        tracking.send(basketEvents.quantityChanged(name));
        setChanges((count) => count + 1);
        await BasketLines.setQuantity(store, code, total).catch(told);
        setChanges((count) => count - 1);
      },

      openProduct: ({ code, name }: Line) =>
        NavigationUtils.navigateToConceptsPDP({
          code,
          name,
          presentRouteName: RouteNames.basket,
          navigation,
        }),
      browsePromotion(link: string): void {
        const searchCriteria = NavigationUtils.getSearchParameters(ConfigHelper.getHtmlDomainName() + link);
        NavigationUtils.navigateToProductSearchScreen(navigation, StackNames.basket, { searchCriteria });
        tracking.send(basketEvents.promotionBrowsed());
      },
    };
  }, [store, navigation, tracking, leaving]);

  return { actions, waiting, isBusy: isSending || changes > 0, endWaits: () => leaving.sendAll() };
}
