import { useCallback, useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useIsOpen } from '#/components/hooks/useIsOpen';
import { useWhileInFront } from '#/components/hooks/useWhileInFront';
import { useModel } from '#/features/modelSelector';
import { OrderActions } from '#/features/order/OrderActions';
import { OrderSelector } from '#/features/order/OrderSelector';
import { orderEvents } from '../orderEvents';

/** The order with this code. The store has that of the page opened last, while the one before may still be drawn. */
export function useOrder(orderId: string | undefined) {
  const store = useStore<Parameters<typeof OrderSelector.orderDetailsData>[0]>();
  const errorMessage = useSelector(OrderSelector.orderDetailsErrorMessage);
  const isLoading = useSelector(OrderSelector.orderDetailsLoading);
  const isSending = useSelector(OrderSelector.cancelReturnLoading);
  const isResending = useSelector(OrderSelector.resendGiftCardEmailLoading);
  const [isCodeLoading, onCodeLoading] = useState(false);
  // Before that, the store has what the last page has left.
  const [isAsked, setAsked] = useState(false);
  const stored = useModel(OrderSelector.orderDetailsData);
  const order = useWhileInFront(isAsked ? stored : undefined);
  const isOpen = useIsOpen();

  const load = useCallback(() => {
    if (!orderId) return;
    const onCallback = ({ success }: { success: boolean }) => {
      if (success && isOpen() && OrderSelector.orderDetailsData(store.getState())?.awaitsCode)
        store.dispatch(orderEvents.codeAsked());
    };
    setAsked(true);
    store.dispatch(OrderActions.getOrderDetails({ orderId, onCallback }));
  }, [store, orderId, isOpen]);

  useEffect(() => {
    if (orderId) store.dispatch(orderEvents.orderOpened(orderId));
    load();
  }, [store, orderId, load]);

  return {
    order,
    errorMessage: isAsked ? errorMessage : '',
    isLoading,
    isChanging: isSending || isResending || isCodeLoading,
    onCodeLoading,
    load,
  };
}
