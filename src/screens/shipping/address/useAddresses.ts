import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { AddressFormHandle, TypedAddress } from '#/components/address/AddressFormProps';
import type { Address } from '#/models/Address';
import type { Region } from '#/models/Region';
import type { RegionArea } from '#/models/RegionArea';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { areaOf } from '../area/areaState';
import type { AreaFlow } from '../area/useArea';
import { offersCollection } from '../mode/modeRules';
import type { ModeFlow } from '../mode/useMode';
import type { Checkout } from '../record/useShippingRecord';
import { chosenAddress, opensWithAddress, usualAddress } from './addressRules';

/** Where a home delivery goes: one of the saved addresses or, without any, what the form on the screen holds. */
export function useAddresses(checkout: Checkout, mode: ModeFlow, area: AreaFlow) {
  const { record, kept, isUserLoggedIn, isFromBasket } = checkout;
  const navigation = useAppNavigation();
  const [tappedId, setTappedId] = useState<string>();
  const [isShowingAll, setShowingAll] = useState(false);
  const [isFormBusy, setFormBusy] = useState(false);
  const form = useRef<AddressFormHandle>(undefined);

  const saved = (isUserLoggedIn && record?.shippingAddress) || [];
  const defaultId = saved.find(({ isDefaultAddress }) => isDefaultAddress)?.id ?? '';
  const lastId = kept.insteadOf[defaultId];
  // A changed basket brings the addresses anew, in the backend's order.
  const shown = saved.find(({ id }) => id === tappedId) ?? usualAddress(saved, lastId);
  const listed = isShowingAll || !shown ? saved : [shown];
  const takesUsual =
    mode.hasChosenHome ||
    (mode.mode === 'home' && !area.wasEverRefused) ||
    opensWithAddress({
      isIOS: PlatformUtils.isIOS(),
      isFromBasket,
      isCollectionOffered: offersCollection(mode.offer),
      hasScheduledItems: !!record?.isHaveVprt,
    });
  const chosen = chosenAddress({ saved, tappedId, lastId, takesUsual });

  const chosenId = chosen?.id;
  const askAbout = useEffectEvent(() => chosen && area.enter(areaOf(chosen)));
  useEffect(() => {
    if (chosenId !== undefined) askAbout();
  }, [chosenId]);

  function choose({ id }: Address): void {
    if (id !== chosen?.id) kept.sameDayFor = undefined;
    setTappedId(id);
    kept.insteadOf[defaultId] = id;
  }

  function takeNew(added: Address): void {
    const address = ObjectMapper.copy(added);
    address.formattedAddressUpdate = address;
    checkout.edit((copy) => {
      copy.AddShippingAddressOnFirst = address;
    });
    choose(address);
  }

  return {
    listed,
    total: saved.length,
    chosen,
    isShowingAll,
    usesForm: saved.length === 0,
    isFormBusy,
    typed: kept.typedAddress,
    choose,
    showAll: () => setShowingAll(true),
    addNew: () =>
      navigation.navigate(routeInStack(navigation.stackId, RouteNames.shippingAddressNewAddress), {
        isFrom: 'checkout',
        onCallback: takeNew,
      }),
    submitForm: () => form.current?.handleSubmit(),
    formCallbacks: {
      onAddAddressValueChange(handle: AddressFormHandle, typed: TypedAddress): void {
        form.current = handle;
        kept.typedAddress = typed;
      },
      onAreaSelected: (picked: RegionArea, region: Region) => area.enter(areaOf({ area: picked, region })),
      onLoading: setFormBusy,
    },
  };
}

export type AddressFlow = ReturnType<typeof useAddresses>;
