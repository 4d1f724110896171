import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { CommonActions } from '#/events/CommonActions';
import { ask } from '#/features/ask';
import type { Entries } from '#/features/cart/models/Entries';
import type { OrderDetails } from '#/features/order/models/OrderDetails';
import { OrderActions } from '#/features/order/OrderActions';
import { UserActions } from '#/features/user/UserActions';
import { I18nService } from '#/i18n/I18nService';
import { ObjectMapper } from '#/utils/ObjectMapper';
import {
  type CancelReturnChoice,
  type CancelReturnMode,
  judgeRequest,
  modesOffered,
  takesPart,
  withNotes,
} from './cancelReturnRules';

const { t } = I18nService;
const bannerTime = 5000;

const say = (message: string) => AlertHelper.inform('', message);

export type CancelReturn = ReturnType<typeof useCancelReturn>;

/** Cancelling and returning lines. Their ticks, reasons and notes are kept on the order in the store. */
export function useCancelReturn(order: OrderDetails, toTop: () => void) {
  const dispatch = useDispatch();
  const [choice, setChoice] = useState<CancelReturnChoice>({ cancelReason: '', pickUpAddress: '' });
  const [isReturnReceived, setReturnReceived] = useState(false);
  const offered = modesOffered(order);
  // The order may have gone on meanwhile, so that nothing is left to choose.
  const mode = offered.find((one) => one === choice.mode);
  const choose = (change: Partial<CancelReturnChoice>) => setChoice((before) => ({ ...before, ...change }));

  useEffect(() => {
    if (!isReturnReceived) return;
    const timer = setTimeout(() => setReturnReceived(false), bannerTime);
    return () => clearTimeout(timer);
  }, [isReturnReceived]);

  const write = (entries: Entries[]) =>
    dispatch(OrderActions.getOrderDetailsSuccess(Object.assign(ObjectMapper.copy(order), { entries })));
  const tickAll = (isActive: boolean) =>
    write(order.entries.map((entry) => withNotes(entry, { isActive: isActive && takesPart(entry, mode) })));

  const { run: send } = useSingleRun(async () => {
    if (!mode) return; // a second tap, whose button has just gone
    const verdict = judgeRequest(order, choice);
    if ('alert' in verdict) return say(verdict.alert);
    if ('marked' in verdict) {
      write(verdict.marked);
      // The marked line may be far above the button.
      const first = verdict.marked.find(({ isActive, fieldError }) => isActive && fieldError.message);
      return AlertHelper.error({ message: first?.fieldError.message });
    }

    const { addressId, returnCancelDataList } = verdict;
    const { code: orderId } = order;
    const isReturn = mode === 'return';
    const products = order.entries.filter(({ isActive }) => isActive);
    const outcome = await ask<{ success: boolean }>(dispatch, (onCallback) =>
      OrderActions.createCancelReturnForOrder({
        orderId,
        isReturn,
        addressId,
        data: { returnCancelDataList },
        onCallback,
      }),
    );
    if (!outcome) return;
    if (!outcome.success) return say(t('myAccount:pleaseTryAgain'));
    dispatch(AnalyticsActions.trackCancelOrReturn({ orderId, products }));

    choose({ mode: undefined });
    if (!isReturn)
      return AlertHelper.success({ title: '', message: t('myAccount:weHaveReceivedYourCancelRequest') });
    setReturnReceived(true);
    toTop();
  });

  const eligible = order.entries.filter((entry) => takesPart(entry, mode));
  const areAllTicked = eligible.length > 0 && eligible.every(({ isActive }) => isActive);
  const reasons = mode === 'cancel' ? order.cancelReasonForDisplay : order.reasonCodesForDisplay;
  return {
    ...choice,
    mode,
    offered,
    reasonCodes: reasons.map(({ code, value }) => ({ value: code, label: value })),
    needsPickUp: mode === 'return' && order.clickCollect,
    areAllTicked,
    isReturnReceived,
    write,
    send,
    begin(begun: CancelReturnMode) {
      choose({ mode: begun });
      if (begun === 'return' && order.clickCollect) dispatch(UserActions.fetchUserAddresses(undefined));
    },
    toggleAll: () => tickAll(!areAllTicked),
    chooseCancelReason: (cancelReason: string) => choose({ cancelReason }),
    choosePickUpAddress(pickUpAddress: string) {
      choose({ pickUpAddress });
      dispatch(CommonActions.resetProductState());
    },
    leave() {
      tickAll(false);
      choose({ mode: undefined });
    },
  };
}
