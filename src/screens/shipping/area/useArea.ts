import { useReducer, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { useStableCallback } from '#/components/hooks/useStableCallback';
import { ConfigHelper } from '#/config/ConfigHelper';
import { ask } from '#/features/ask';
import { CartActions } from '#/features/cart/CartActions';
import type { SlotsOutcome } from '#/features/cart/CartRequests';
import { CartService } from '#/features/cart/CartService';
import type { Checkout } from '../record/useShippingRecord';
import { shippingEvents } from '../shippingEvents';
import { pickedSlot, pickInForce, type SlotPick } from '../slots/slotRules';
import { type Area, areaReducer, noArea } from './areaState';

const todayIn = (area?: Area) => area && `${area.code} ${new Date().toDateString()}`;

/** What the backend says of the area that is delivered to, and the slot and speed chosen for it. */
export function useArea({ record, kept, ids, isUserLoggedIn, read, edit }: Checkout) {
  const dispatch = useDispatch();
  const [state, happen] = useReducer(areaReducer, noArea);
  const current = useRef<Area>(undefined);

  const loadSlots = useStableCallback(async () => {
    const area = current.current;
    if (!area || !read()?.isHaveVprt) return;
    happen({ type: 'slotsAsked' });
    edit((copy) => copy.awaitVprtSlots());
    const outcome = await ask<SlotsOutcome>(dispatch, (onCallback) =>
      CartActions.getSlots({ ...ids, area: area.code, region: area.region, onCallback }),
    ).catch(() => ({ status: false, message: '', isRefusal: false }));
    if (!outcome || area !== current.current) return;
    if (!outcome.status) return happen({ ...outcome, type: 'slotsFailed' });
    happen({ type: 'slotsArrived' });
    const delivery = read()?.tvgDeliveryData;
    if (delivery?.needsNoSlot) dispatch(shippingEvents.noSlotOffered(delivery));
  });

  /** Nothing of the area before is carried over. Same-day delivery stands while area and day are the same. */
  const enter = useStableCallback((area?: Area) => {
    if (current.current && !area) edit((copy) => copy.resetVprtSlots());
    current.current = area;
    const asksCost = !!area && !!read()?.cartEligibleForSamedayDelivery;
    happen({ type: 'entered', area, sameDay: asksCost ? 'loading' : 'refused' });
    if (kept.sameDayFor !== todayIn(area)) kept.sameDayFor = undefined;
    if (kept.sameDayFor) happen({ type: 'speedChanged' });
    dispatch(CartActions.resetDeliveryEstimate());
    if (!area) return;
    dispatch(CartActions.getDeliveryEstimate({ ...ids, area: area.code }));
    loadSlots();
    if (asksCost)
      CartService.sameDayDeliveryCost(area.code, isUserLoggedIn ? ids.cartId : ids.guid)
        .catch(() => undefined)
        .then((cost) => happen({ type: 'sameDayAnswered', area, cost }));
  });

  const offersSameDay =
    !!record?.cartEligibleForSamedayDelivery &&
    ConfigHelper.isSDDEnableFromConfig() &&
    state.sameDay !== 'refused';
  const isSameDay = offersSameDay && state.wantsSameDay;
  return {
    code: state.area?.code,
    /** A new record drops the call for slots. When it fails, none follows. */
    isLoading: !!record && (state.slots === 'loading' || state.sameDay === 'loading'),
    /** They are on their way, or did not come. */
    lacksSlots: state.slots !== 'settled',
    isUnreachable: state.slots === 'refused',
    slotsError: state.slotsError,
    wasEverRefused: state.wasEverRefused,
    pick: pickInForce(record?.tvgDeliveryData, state.tapped),
    offersSameDay,
    isSameDay,
    /** Only while that speed is chosen. */
    sameDayCost: isSameDay && typeof state.sameDay === 'object' ? state.sameDay : undefined,
    enter,
    /** Call it after the cart has changed. */
    askAgain: () => current.current && enter({ ...current.current }),
    loadSlots,
    pickSlot: (pick: SlotPick) =>
      happen({ type: 'picked', tapped: pickedSlot(record?.tvgDeliveryData.days ?? [], pick) }),
    changeSpeed(): void {
      kept.sameDayFor = state.wantsSameDay ? undefined : todayIn(state.area);
      happen({ type: 'speedChanged' });
    },
  };
}

export type AreaFlow = ReturnType<typeof useArea>;
