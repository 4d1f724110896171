import { useDispatch, useStore } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { ask } from '#/features/ask';
import { CartActions } from '#/features/cart/CartActions';
import { CartSelector } from '#/features/cart/CartSelector';
import type { CartState } from '#/features/cart/CartState';
import { billingRequest } from '#/features/shipping/billingRequest';
import type { CollectionRecord, Collector } from '#/features/shipping/HandOff';
import { I18nService } from '#/i18n/I18nService';
import type { Address } from '#/models/Address';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import { ObjectMapper } from '#/utils/ObjectMapper';
import type { AddressFlow } from '../address/useAddresses';
import { areaOf } from '../area/areaState';
import type { AreaFlow } from '../area/useArea';
import type { UndeliverableFlow } from '../area/useUndeliverable';
import type { ModeFlow } from '../mode/useMode';
import { pageOf } from '../record/ShippingRecord';
import type { Checkout } from '../record/useShippingRecord';
import type { ShippingParams } from '../ShippingParams';
import { shippingEvents } from '../shippingEvents';
import { atChosenSpeed } from '../summary/summaryRules';
import { tellFailure } from '../tellFailure';
import { collectionAt, nextStep } from './nextStep';

interface Flows {
  readonly checkout: Checkout;
  readonly mode: ModeFlow;
  readonly addresses: AddressFlow;
  readonly area: AreaFlow;
  readonly undeliverable: UndeliverableFlow;
}

/** The way on to payment, for a delivery and for a collection. */
export function useProceed(
  { checkout, mode, addresses, area, undeliverable }: Flows,
  isLoggedInFromCart: boolean,
) {
  const { record, ids, isFromBasket, isUserLoggedIn } = checkout;
  const dispatch = useDispatch();
  const store = useStore<{ cart: CartState }>();
  const navigation = useAppNavigation<ShippingParams>();

  const { run, isBusy } = useSingleRun(async (collection?: CollectionRecord, typed?: Address) => {
    if (!record || (area.isLoading && !typed)) return;
    AlertHelper.beginAnew();
    const isHome = !collection;
    // A form can be sent before it has reported its area, or before that has been answered for.
    const typedArea = typed && areaOf(typed);
    const isElsewhere = !!typedArea && typedArea.code !== area.code;
    if (isElsewhere) area.enter(typedArea);
    else if (isHome && undeliverable.areAny) return undeliverable.open();
    else if (isHome && area.slotsError !== undefined) return tellFailure(area.slotsError);
    const isUnanswered = isElsewhere || area.isLoading;
    // Chosen before a look at the basket, it is billed once its price has come again.
    if (isUnanswered && checkout.kept.sameDayFor && area.offersSameDay) return;

    dispatch(shippingEvents.proceeded(collection && mode.place));
    const step = nextStep({
      code: ids.cartId,
      record,
      collection,
      address: typed ?? addresses.chosen,
      isTyped: !!typed,
      isUnanswered,
      pick: area.pick,
      isSameDay: !isUnanswered && area.isSameDay,
    });
    if (!step.handOff) return tellFailure(I18nService.t(step.obstacle));
    const { handOff } = step;
    if (!ids.cartId || !(isUserLoggedIn || ids.guid)) return tellFailure(I18nService.t('checkOut:oops'));
    if (isHome) {
      navigation.setParams({ pickupPoint: undefined });
      mode.forgetPlace();
    }

    const walletSelected = pageOf(record).isWalletRedeemEligible;
    const outcome = await ask(dispatch, (onCallback) =>
      billingRequest(handOff, { guid: ids.guid, walletSelected, onCallback }),
    );
    if (!outcome || !navigation.isFocused()) return;
    if (!outcome.status) {
      if (isHome) area.loadSlots(); // somebody else may have taken the window
      return tellFailure(outcome.message);
    }
    // Only the bill's cart has the address already.
    const cart = CartSelector.getBillingDetails(store.getState())?.cart;
    const sameDayCost = handOff.samedayDeliverySelected ? area.sameDayCost : undefined;
    const billed = ObjectMapper.copy(atChosenSpeed(record, sameDayCost));
    Object.assign(pageOf(billed), { cart });
    dispatch(shippingEvents.billed(billed, isFromBasket ? cart : undefined));

    if (handOff.isClickCollect === false)
      await ask(dispatch, (onCallback) => CartActions.cardPromotionMessage({ ...ids, onCallback }));
    if (!navigation.isFocused()) return;
    navigation.open(routeInStack(navigation.stackId, RouteNames.payment), {
      ...handOff,
      isFromBasket,
      isLoggedInFromCart,
    });
  });

  return {
    isBusy,
    /** Where the address is typed, its form checks it first and comes back with `deliverTo`. */
    deliver: () => (addresses.usesForm ? addresses.submitForm() : run()),
    deliverTo: (typed?: Address) => run(undefined, typed),
    collect: (collection: CollectionRecord) => run(collection),
    /** At the place that Android's radio shows. Beside pickup points, no store becomes the default one. */
    collectBy: (collector: Collector) =>
      mode.place &&
      run(collectionAt(mode.place, collector, !mode.offer.hasPickUpPoints && mode.isDefaultStore)),
    refuseWithoutMode: () => tellFailure(I18nService.t('checkOut:selectShippingMethod')),
  };
}
