import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { useOnFocus } from '#/components/hooks/useOnFocus';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { GALabel } from '#/events/GALabel';
import { screenNames } from '#/events/screenNames';
import { ask } from '#/features/ask';
import { GiftCardActions } from '#/features/giftCard/GiftCardActions';
import { GiftCardSelector } from '#/features/giftCard/GiftCardSelector';
import type { GiftCardState } from '#/features/giftCard/GiftCardState';
import type { Outcome } from '#/features/Outcome';
import { OrderSelector } from '#/features/order/OrderSelector';
import type { OrderState } from '#/features/order/OrderState';
import { useTranslation } from '#/i18n/useTranslation';
import type { GiftCardEntry } from '#/models/GiftCardEntry';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import { useStepEvents } from '../useStepEvents';

/** What the shopper does with the gift-card basket. */
export function useGiftCardList(productCode: string) {
  const { t } = useTranslation('giftCard');
  const dispatch = useDispatch();
  const store = useStore<{ giftCard: GiftCardState; order: OrderState }>();
  const navigation = useAppNavigation();
  const pressed = useStepEvents(screenNames.giftCardListingPage);
  const [toDelete, setToDelete] = useState<GiftCardEntry>();
  const mayTellLimit = useRef(false);
  // After a failure the numbers of the cards shown may be those of others: the next press on one only reloads.
  const isInDoubt = useRef(false);

  const cartId = () => GiftCardSelector.giftCardCart(store.getState())?.cartId ?? '';
  const addScreen = routeInStack(navigation.stackId, RouteNames.addGiftCardScreen);
  function failed(): void {
    isInDoubt.current = true;
    AlertHelper.error({ title: '', message: t('common:genericError') });
  }

  function reloaded({ status }: Outcome): void {
    if (status) showLoaded();
    else failed();
  }
  function showLoaded(): void {
    isInDoubt.current = false;
    const count = GiftCardSelector.giftCardTotalUnitCount(store.getState());
    if (count === 0)
      navigation.replace(addScreen, {
        productCode,
        isAddingFirstGiftCard: true,
      });
    else if (mayTellLimit.current && count === GiftCardSelector.giftCardMaxLimit(store.getState()))
      AlertHelper.success({
        title: t('allDone'),
        message: t('giftCardMaxLimitMsg', { giftCardMaxLimit: String(count) }),
      });
    mayTellLimit.current = false;
  }
  function reload(): void {
    dispatch(GiftCardActions.fetchGiftCardList({ cartId: cartId(), callback: reloaded }));
  }
  const open = useEffectEvent(reload);
  useEffect(() => open(), []);
  // A change whose answer was lost may have been made all the same, and a refused order may have found cards gone.
  useOnFocus(() => {
    const state = store.getState();
    const { addGiftCardError, updateGiftCardError } = GiftCardSelector;
    if (addGiftCardError(state) || updateGiftCardError(state) || OrderSelector.placeOrderErrorMessage(state))
      reload();
  });

  function openForm(label: string, giftCardEntry?: GiftCardEntry): void {
    if (!navigation.isFocused()) return;
    pressed(label);
    navigation.push(addScreen, {
      productCode,
      giftCardEntry,
      onCallback(wasAdded) {
        mayTellLimit.current = wasAdded;
        reload();
      },
    });
  }

  const deletion = useSingleRun(async () => {
    if (!toDelete) return;
    pressed(GALabel.delete);
    setToDelete(undefined);
    // Without a basket the request would be refused in silence.
    if (!cartId()) return failed();
    const outcome = await ask(dispatch, (callback) =>
      GiftCardActions.deleteGiftCard({
        cartId: cartId(),
        cartEntryNumber: toDelete.cartEntryNumber,
        callback,
      }),
    );
    if (!outcome) return;
    if (!outcome.status) return failed();
    AlertHelper.success({ title: t('deleted'), message: t('deleteGiftCardSuccess') });
    reload();
  });

  return {
    isAsking: !!toDelete,
    isDeleting: deletion.isBusy,
    reload,
    addAnother: () => openForm(GALabel.addAnotherGiftCard),
    edit: (entry: GiftCardEntry) => (isInDoubt.current ? reload() : openForm(GALabel.edit, entry)),
    askToDelete(entry: GiftCardEntry): void {
      if (isInDoubt.current) reload();
      else {
        pressed(GALabel.delete);
        setToDelete(entry);
      }
    },
    confirmDeletion: () => deletion.run(),
    keep(): void {
      pressed(GALabel.keepIt);
      setToDelete(undefined);
    },
    proceed(): void {
      pressed(GALabel.proceedToCheckout);
      navigation.navigate(routeInStack(navigation.stackId, RouteNames.giftCardAddContactDetailsScreen));
    },
    askToLeave: () =>
      AlertHelper.showAlert(
        t('giftCardDeleteTitle'),
        t('giftCardDelete'),
        { text: t('common:ok'), onPress: navigation.goBack },
        { text: t('common:cancel') },
      ),
  };
}
