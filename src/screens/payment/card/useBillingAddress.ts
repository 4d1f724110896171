import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { AddressFormHandle } from '#/components/address/AddressFormProps';
import { useModel } from '#/features/modelSelector';
import type { BillingAddress } from '#/features/payment/gateway/PaymentGatewayService';
import { UserActions } from '#/features/user/UserActions';
import { UserSelector } from '#/features/user/UserSelector';
import type { Address } from '#/models/Address';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { type JsonRecord, ObjectMapper } from '#/utils/ObjectMapper';
import { cardRules } from './cardRules';

/** The address of a new card: one from the list, or, on the payment step without any, one typed in place. */
export function useBillingAddress(isOnPaymentScreen: boolean) {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const known: readonly JsonRecord[] = useModel(UserSelector.getUserBillingAddresses);
  const list = known.filter(({ id }, place) => known.findIndex((other) => other.id === id) === place);
  const [isPicked, setPicked] = useState(!isOnPaymentScreen || list.length > 0);
  const [typed, setTyped] = useState<Address>();
  const [isTyping, setTyping] = useState(!isPicked);
  const form = useRef<AddressFormHandle>(null);
  /** Opened anew and left empty, the form changes nothing about the address that was saved before. */
  const isUnsaved = () => isTyping && (!typed || !!form.current?.dirty);

  const load = useEffectEvent(() => {
    if (isSignedIn) dispatch(UserActions.getBillingAddresses({ addressType: 'B' }));
  });
  useEffect(() => load(), []);

  // One that was just added stands first.
  const suggested = list[0]?.isNew ? list[0] : (list.find(({ defaultAddress }) => defaultAddress) ?? list[0]);
  return {
    isSignedIn,
    isPicked,
    options: list.map(({ id, formattedAddress }) => ({ value: String(id), label: String(formattedAddress) })),
    suggestedId: String(suggested?.id ?? ''),
    addOnOwnScreen: () =>
      navigation.navigate(RouteNames.addBillingAddressScreen, { shouldShowMobile: false }),

    typed,
    isTyping,
    type: () => setTyping(true),
    /** The customer's addresses may have come only after the form. */
    pick(): void {
      setPicked(true);
      setTyping(false);
    },
    keepTyped(address?: Address): void {
      setTyped(address);
      setTyping(false);
    },
    formDrawn(drawn: AddressFormHandle): void {
      form.current = drawn;
    },
    /** Does what the form's own button does, where something waits for it. */
    async sendForm(): Promise<void> {
      if (isUnsaved()) await form.current?.send();
    },
    /** A form without a fault has told by itself that its pincode is not known. */
    hasToldWhy: () => isUnsaved() && !!form.current?.isValid,

    addressOf(pickedId: string): BillingAddress | undefined {
      if (!isPicked)
        return typed?.firstName && !isUnsaved()
          ? cardRules.newAddress(ObjectMapper.serialize(typed))
          : undefined;
      const picked = list.find(({ id }) => id === pickedId);
      return picked && (picked.isNew ? cardRules.newAddress(picked) : { addressID: pickedId });
    },
  };
}
