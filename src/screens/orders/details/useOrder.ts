import { useCallback, useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useModel } from '#/features/modelSelector';
import { OrderActions } from '#/features/order/OrderActions';
import { OrderSelector } from '#/features/order/OrderSelector';
import { orderEvents } from '../orderEvents';

/** The order with this code, which the store holds for as long as its screen is open. */
export function useOrder(orderId: string | undefined) {
  const store = useStore<Parameters<typeof OrderSelector.orderDetailsData>[0]>();
  const errorMessage = useSelector(OrderSelector.orderDetailsErrorMessage);
  const isLoading = useSelector(OrderSelector.orderDetailsLoading);
  const isSending = useSelector(OrderSelector.cancelReturnLoading);
  const isResending = useSelector(OrderSelector.resendGiftCardEmailLoading);
  const [isCodeLoading, onCodeLoading] = useState(false);

  const load = useCallback(() => {
    if (!orderId) return;
    const onCallback = ({ success }: { success: boolean }) => {
      if (success && OrderSelector.orderDetailsData(store.getState())?.awaitsCode)
        store.dispatch(orderEvents.codeAsked());
    };
    store.dispatch(OrderActions.getOrderDetails({ orderId, onCallback }));
  }, [store, orderId]);

  useEffect(() => {
    if (orderId) store.dispatch(orderEvents.orderOpened(orderId));
    load();
    return () => void store.dispatch(OrderActions.resetOrderDetails());
  }, [store, orderId, load]);

  return {
    order: useModel(OrderSelector.orderDetailsData),
    errorMessage: orderId ? errorMessage : '',
    isLoading,
    isChanging: isSending || isResending || isCodeLoading,
    onCodeLoading,
    load,
  };
}
