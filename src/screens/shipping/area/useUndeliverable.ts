import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { ConfigHelper } from '#/config/ConfigHelper';
import { ListNamesForScreens } from '#/events/ListNamesForScreens';
import { ask } from '#/features/ask';
import { CartActions } from '#/features/cart/CartActions';
import { CartSelector } from '#/features/cart/CartSelector';
import { eachLineOnce } from '#/features/cart/models/eachLineOnce';
import { useModel } from '#/features/modelSelector';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import type { Checkout } from '../record/useShippingRecord';
import { shippingEvents } from '../shippingEvents';
import { tellFailure } from '../tellFailure';
import { undeliverableEntries } from './undeliverableEntries';
import type { AreaFlow } from './useArea';

/** The products that cannot reach the area: the sheet that names them, and the two ways out. */
export function useUndeliverable(checkout: Checkout, area: AreaFlow) {
  const { record, ids, isFromBasket } = checkout;
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const estimate = useModel(CartSelector.getDeliveryEstimate);
  const [isOpen, setOpen] = useState(false);

  const entries = undeliverableEntries(area.isUnreachable, record?.cart, area.code ? estimate : undefined);
  const areAny = area.isUnreachable || entries.length > 0;

  function open(): void {
    setOpen(true);
    dispatch(shippingEvents.sheetOpened());
  }
  const follow = useEffectEvent((isNeeded: boolean) => (isNeeded ? open() : setOpen(false)));
  useEffect(() => follow(areAny), [areAny]);

  const removal = useSingleRun(async (entryNumbers: readonly string[]) => {
    const lines = eachLineOnce(record?.cart?.cartEntries ?? []);
    if (!isFromBasket && lines[0]) {
      const { code, name } = lines[0].product;
      const params = { code, name, screenName: ListNamesForScreens.billing };
      return navigation.navigate(routeInStack(navigation.stackId, RouteNames.productDetails), params);
    }
    if (entryNumbers.length === 0) return;
    const outcome = await ask(dispatch, (onCallBack) =>
      CartActions.oosRemoveEntryRequest({ ...ids, entryNumbers, onCallBack }),
    );
    setOpen(false);
    dispatch(CartActions.getCart(ids));
    if (outcome?.status) {
      dispatch(CartActions.resetDeliveryEstimate());
      dispatch(shippingEvents.productsRemoved());
      if (entryNumbers.length >= lines.length) return navigation.goBack();
    } else tellFailure(outcome?.message);
    // Also after a failure: the lines may be gone, and their numbers have passed to others.
    await reload();
  });

  async function reload(): Promise<void> {
    await checkout.load();
    const loaded = checkout.read();
    if (loaded?.cart?.hasEntries) area.askAgain();
    else if (loaded) navigation.goBack();
  }

  return {
    entries,
    areAny,
    isOpen,
    isBusy: removal.isBusy,
    open,
    close(): void {
      setOpen(false);
      dispatch(shippingEvents.sheetClosed());
    },
    changeArea(): void {
      setOpen(false);
      dispatch(shippingEvents.areaToBeChanged());
      tellFailure(ConfigHelper.getApiErrorMessagesByError('torvaneshops.delivery.not.available'));
    },
    remove: removal.run,
    reload,
  };
}

export type UndeliverableFlow = ReturnType<typeof useUndeliverable>;
