import { useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { LoginOriginSource } from '#/api/LoginOriginSource';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { GALabel } from '#/events/GALabel';
import { screenNames } from '#/events/screenNames';
import { ask } from '#/features/ask';
import { GiftCardActions } from '#/features/giftCard/GiftCardActions';
import { UserSelector } from '#/features/user/UserSelector';
import { I18nService } from '#/i18n/I18nService';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import { useStepEvents } from '../useStepEvents';
import type { GiftCardValues } from './AddGiftCardForm';
import type { AddGiftCardParams } from './AddGiftCardParams';

/** Puts a card into the gift-card basket, or changes one that is there. */
export function useGiftCardEntry(params: Partial<AddGiftCardParams>) {
  const { productCode, giftCardEntry: entry, isAddingFirstGiftCard: initialCard = false } = params;
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const isLoggedIn = useSelector(UserSelector.isUserLoggedIn);
  const pressed = useStepEvents(screenNames.giftCardAddPage);
  // Waits here while the shopper signs in.
  const waiting = useRef<GiftCardValues>(undefined);

  const sending = useSingleRun(async () => {
    if (!waiting.current) return;
    const { chooseAnAmount, fullName, emailAddress, writeANote } = waiting.current;
    const recipient = { recipientName: fullName, recipientEmail: emailAddress, message: writeANote };
    const outcome = await ask(dispatch, (callback) =>
      entry
        ? GiftCardActions.updateGiftCard({
            cartEntryNumber: entry.cartEntryNumber,
            data: { ...recipient, skinCode: entry.skinCode },
            callback,
          })
        : GiftCardActions.addGiftCard({
            data: { productCode: chooseAnAmount, ...recipient, skinCode: 'Default', quantity: 1 },
            initialCard,
            callback,
          }),
    );
    if (!outcome) return;
    if (!outcome.status)
      return AlertHelper.error({
        title: '',
        message: outcome.message || I18nService.t('common:genericError'),
      });
    waiting.current = undefined;
    if (initialCard)
      return navigation.replace(routeInStack(navigation.stackId, RouteNames.giftCardListScreen), {
        productCode,
      });
    params.onCallback?.(!entry);
    navigation.goBack();
  });

  return {
    isSubmitting: sending.isBusy,
    submit(values: GiftCardValues): void {
      // A button acts a moment after its tap: by then the card may be in the basket already.
      if (!navigation.isFocused()) return;
      pressed(entry ? GALabel.update : GALabel.continue);
      waiting.current = values;
      if (!initialCard || isLoggedIn || entry) sending.run();
      else
        navigation.navigate(RouteNames.signIn, {
          onCallback: () => sending.run(),
          showCheckoutAsGuest: true,
          fromBasket: true,
          loginOriginSource: LoginOriginSource.GIFT_CARD,
        });
    },
  };
}
