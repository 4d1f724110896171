import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { CartService } from '#/features/cart/CartService';
import { PlatformUtils } from '#/utils/PlatformUtils';
import type { Checkout } from '../record/useShippingRecord';
import { shippingEvents } from '../shippingEvents';
import { type CollectionPlace, placeFacts } from './CollectionPlace';
import { type Layout, layoutOf, type Mode, type Offer, offersCollection, openingMode } from './modeRules';

interface Choice {
  readonly mode?: Mode;
  /** An experiment that answers late does not take away the layout in which the shopper is at work. */
  readonly layout: Layout;
  readonly place?: CollectionPlace;
  readonly isDefaultStore: boolean;
  readonly hasChosenHome: boolean;
}

/** Home delivery, a store or a pickup point: what is offered, in which layout, and what is chosen. */
export function useMode({ record, kept, ids }: Checkout, slotNodeId: string, onHomeConfirmed: () => void) {
  const dispatch = useDispatch();
  const [held, setChoice] = useState<Choice>();

  const stores = record?.clickCollectData?.posList ?? [];
  const offer: Offer = {
    hasStores: !!record?.clickCollectData?.clickCollectEligible,
    hasPickUpPoints: !!record?.isFodelEnabled,
  };
  // The basket may have changed since, and not be for collection any more.
  const made = held?.mode === 'home' || offersCollection(offer) ? held : undefined;
  const layout = held?.layout ?? layoutOf(offer, slotNodeId, PlatformUtils.isIOS());
  const takesDefault = layout === 'android' && offer.hasStores && !offer.hasPickUpPoints;
  const defaultStore = takesDefault ? stores.find(({ isDefault }) => isDefault) : undefined;
  // The way to the payment may have made any store that was tapped the default one.
  const isNewDefault = !!defaultStore && !kept.tappedStores.includes(defaultStore.name);
  const lastStore = takesDefault && !isNewDefault ? kept.tappedStores.at(-1) : undefined;
  const place = stores.find(({ name }) => name === lastStore) ?? defaultStore;
  // Else one press would send the goods to the default store.
  const comesBackHome = layout === 'android' && !!kept.wantsHome;
  const choice: Choice = made ?? {
    mode: comesBackHome ? 'home' : openingMode(layout, offer, !!place),
    layout,
    place,
    isDefaultStore: !place || place.name !== kept.onceOnlyAt,
    hasChosenHome: comesBackHome,
  };
  // Other screens call back later, with the verbs of an earlier draw.
  const change = (next: (now: Choice) => Partial<Choice>) =>
    setChoice((now = choice) => ({ ...now, ...next(now) }));

  // Whoever signs in while the step is open has another cart.
  useEffect(() => {
    if (held) kept.wantsHome = held.mode === 'home';
  }, [held, kept]);

  return {
    ...choice,
    offer,
    stores,

    /** Android's radio for collection stays empty until there is a place. */
    choose(mode: Mode): void {
      if (mode === choice.mode) return;
      const isHome = mode === 'home';
      change((now) => ({
        mode: layout === 'android' && !isHome && !now.place ? undefined : mode,
        hasChosenHome: now.hasChosenHome || isHome,
      }));
      if (isHome || layout !== 'threeTab') dispatch(shippingEvents.shown(isHome));
      if (!ids.cartId || !ids.guid) return;
      CartService.changeDeliveryMode({ ...ids, isClickCollect: !isHome }).then((isTaken) => {
        if (isTaken && isHome) onHomeConfirmed();
      });
    },
    choosePlace(chosen: CollectionPlace): void {
      kept.tappedStores.push(defaultStore?.name, placeFacts(chosen).code);
      kept.onceOnlyAt = undefined;
      change(({ mode }) => ({
        mode: mode === 'pickUp' ? mode : 'store',
        place: chosen,
        isDefaultStore: true,
      }));
    },
    forgetPlace: () => change(() => ({ place: undefined })),
    toggleDefaultStore(): void {
      kept.onceOnlyAt = choice.isDefaultStore && choice.place ? placeFacts(choice.place).code : undefined;
      change(({ isDefaultStore }) => ({ isDefaultStore: !isDefaultStore }));
    },
  };
}

export type ModeFlow = ReturnType<typeof useMode>;
