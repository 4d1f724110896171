import { ListNamesForScreens } from '#/events/ListNamesForScreens';
import { addressFormMode } from '#/features/cart/addressFormMode';
import type { AddressFormProps } from './AddressFormProps';
import { AddressUtils } from './AddressUtils';

interface Experience {
  readonly addressLine2: boolean;
  readonly nearbyPlace: boolean;
}

/** Which of the optional fields the form shows. A field that is not shown has no rule. */
export function addressFields(host: AddressFormProps, experience: Experience | undefined) {
  const isAtCheckout = host.screenName === ListNamesForScreens.checkoutScreen;
  return {
    email: !!host.isGuestUser && host.mode === addressFormMode.checkoutInScreen,
    cellphone: !!host.shouldShowMobile,
    addressLine2: AddressUtils.isAddressLine2Enabled() || !isAtCheckout || !!experience?.addressLine2,
    nearbyPlace: isAtCheckout
      ? !!experience?.nearbyPlace
      : AddressUtils.shouldShowNearbyPlaceFieldInMyAccount(host.existingAddress),
  };
}

export type AddressFields = ReturnType<typeof addressFields>;
