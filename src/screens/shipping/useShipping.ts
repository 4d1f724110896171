import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useOnFocus } from '#/components/hooks/useOnFocus';
import { ConfigHelper } from '#/config/ConfigHelper';
import { CartSelector } from '#/features/cart/CartSelector';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { useAddresses } from './address/useAddresses';
import { useArea } from './area/useArea';
import { useUndeliverable } from './area/useUndeliverable';
import { useCollection } from './mode/useCollection';
import { useMode } from './mode/useMode';
import { useShippingExperience } from './mode/useShippingExperience';
import { useProceed } from './proceed/useProceed';
import type { ShippingRecord } from './record/ShippingRecord';
import { useShippingRecord } from './record/useShippingRecord';
import type { ShippingParams } from './ShippingParams';
import { shippingEvents } from './shippingEvents';
import { tellFailure } from './tellFailure';

/** Where the flows of the shipping step meet, and what happens when its screen opens or is returned to. */
export function useShipping(params: ShippingParams) {
  const { isLoggedInFromCart = false, errorMessageCode } = params;
  const dispatch = useDispatch();
  const navigation = useAppNavigation<ShippingParams>();

  const checkout = useShippingRecord(params);
  const experience = useShippingExperience();
  const area = useArea(checkout);
  const mode = useMode(checkout, experience.slotNodeId, area.loadSlots);
  const collection = useCollection(checkout, mode, params.pickupPoint);
  const undeliverable = useUndeliverable(checkout, area);
  const { record, isUserLoggedIn } = checkout;

  // Before the addresses, whose first request for slots needs no second one.
  useOnFocus(() => {
    if (!record) return;
    if (mode.mode === 'home' || !mode.offer.hasStores) area.loadSlots();
    const isOnHomeTab = mode.mode === 'home' && mode.hasChosenHome && mode.layout !== 'threeTab';
    dispatch(shippingEvents.shown(PlatformUtils.isIOS() && (isOnHomeTab || record.isHaveVprt)));
  });

  const units = useSelector(CartSelector.getUnitCount);
  const isServingCustomer = useRef(isUserLoggedIn);
  /** In another tab the basket may have grown, or a guest signed in, while this step waited in its own. */
  const followShopper = useEffectEvent((isCustomer: boolean, held: number) => {
    if (undeliverable.isBusy || checkout.isPreparing || !navigation.isFocused()) return;
    const counted = checkout.isFromBasket && record?.cart?.totalUnitCount;
    if (isCustomer === isServingCustomer.current && (!counted || counted === held)) return;
    isServingCustomer.current = isCustomer;
    undeliverable.reload();
  });
  useOnFocus(() => followShopper(isUserLoggedIn, units));
  useEffect(() => followShopper(isUserLoggedIn, units), [isUserLoggedIn, units]);

  const addresses = useAddresses(checkout, mode, area);
  const proceed = useProceed({ checkout, mode, addresses, area, undeliverable }, isLoggedInFromCart);

  const reportOpening = useEffectEvent(() => {
    const isAndroid = PlatformUtils.isAndroid();
    shippingEvents
      .opened({ isAndroid, isUserLoggedIn, isLoggedInFromCart, cart: record?.cart })
      .forEach(dispatch);
  });
  useEffect(() => reportOpening(), []);

  useEffect(() => {
    if (!errorMessageCode) return;
    tellFailure(ConfigHelper.getApiErrorMessagesByError(errorMessageCode));
    navigation.setParams({ errorMessageCode: '' });
  }, [errorMessageCode, navigation]);

  const isBusy =
    [checkout, experience, area].some(({ isLoading }) => isLoading) ||
    addresses.isFormBusy ||
    undeliverable.isBusy ||
    proceed.isBusy;
  return { checkout, experience, mode, collection, addresses, area, undeliverable, proceed, isBusy };
}

/** What every layout and panel is given. */
export interface ShippingProps {
  shipping: ReturnType<typeof useShipping>;
  record: ShippingRecord;
}
