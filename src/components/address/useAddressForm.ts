import { useEffect, useEffectEvent } from 'react';
import { sameShopper } from '#/features/sameShopper';
import type { AddressOutcome } from '#/features/user/UserActions';
import type { Locale } from '#/i18n/Locale';
import { FormUtils } from '../forms/FormUtils';
import { useForm } from '../forms/useForm';
import type { AddressEntry, Place } from './AddressEntry';
import type { AddressFormHandle, AddressFormProps } from './AddressFormProps';
import { type AddressValues, initialAddressValues } from './AddressValues';
import type { AddressFields } from './addressFields';
import { addressOnDevice } from './addressOnDevice';
import { addressRecord } from './addressRecord';
import { addressSchema } from './addressSchema';
import { usePincode } from './usePincode';
import { usePlaceChoice } from './usePlaceChoice';

const save = (
  entry: AddressEntry,
  { mode, existingAddress, addNewAddress, updateAddress }: AddressFormProps,
) =>
  new Promise<AddressOutcome>((onCallback) => {
    const request = { data: addressRecord(entry), onCallback };
    if (mode) onCallback({ status: true, message: '', address: addressOnDevice(entry) });
    else if (!existingAddress && addNewAddress) addNewAddress(request);
    else updateAddress?.({ id: existingAddress?.id ?? '', data: request });
  });

/** The address form's values, the place they name, and what becomes of them once they pass. */
export function useAddressForm(host: AddressFormProps, locale: Locale, shown: AddressFields) {
  const isShipping = !!host.isAddingShippingAddress;
  const form: AddressFormHandle = useForm({
    initialValues: host.typed?.values ?? initialAddressValues(host.existingAddress, locale),
    validate: FormUtils.validate<AddressValues>(() =>
      addressSchema(locale, shown, isShipping, choice.hasNoStates),
    ),
    onSubmit: submit,
    isCovered: host.isCovered,
  });
  const choice = usePlaceChoice(form, locale, host);
  // The shopper may have been told to select one before the empty list came.
  const forgetState = useEffectEvent(() => form.setFieldError('regionArea', undefined));
  useEffect(() => {
    if (choice.hasNoStates) forgetState();
  }, [choice.hasNoStates]);
  const lookUp = usePincode(locale.isRegionGCC ? '' : form.values.postalCode, form.setFieldValue);

  /** Nothing for a pincode that the backend does not know; the shopper has been told. */
  async function findPlace({ postalCode }: AddressValues): Promise<Place | undefined> {
    if (locale.isRegionGCC) return choice.resolve();
    const pincode = await lookUp(postalCode);
    return pincode && { pincode };
  }

  async function submit(values: AddressValues): Promise<void> {
    const isHere = sameShopper();
    host.onSubmit?.();
    host.onLoading?.(true);
    const place = await findPlace(values);
    const outcome = place && (await save({ ...place, values, locale, isShipping }, host));
    // First, so that the host may begin a wait of its own when it is told.
    host.onLoading?.(false);
    if (outcome?.status) host.onSubmitSuccess?.(outcome.address);
    else if (outcome && isHere()) host.onSubmitError?.(outcome.message);
  }

  useEffect(() => {
    host.onValueChange?.(form, {
      values: form.values,
      names: [choice.chosenFirst, choice.chosenSecond],
    });
  });
  return { form, choice };
}
