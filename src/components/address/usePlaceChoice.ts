import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { AlertHelper } from '#/alerts/AlertHelper';
import { CommonService } from '#/api/CommonService';
import type { Locale } from '#/i18n/Locale';
import type { Country } from '#/models/Country';
import type { DropdownOption } from '#/models/DropdownOption';
import { Region } from '#/models/Region';
import { RegionArea } from '#/models/RegionArea';
import { useLoaded } from '../hooks/useLoaded';
import type { Place } from './AddressEntry';
import type { AddressFormHandle, AddressFormProps } from './AddressFormProps';
import { placesWithin } from './placesWithin';

type Places = readonly (Country | Region | RegionArea)[];

const optionsOf = (places: Places) => places.map((place) => place.toDropdownOption);
const named = (places: Places, code: string) => places.find((place) => place.toDropdownOption.value === code);

/** The two levels of a place outside India: what each offers, and what is chosen of it. */
export function usePlaceChoice(form: AddressFormHandle, locale: Locale, host: AddressFormProps) {
  const { isAddingShippingAddress: isShipping = false, regionsAvailableInShippingDetails: given } = host;
  const { isRegionGCC, countryCode } = locale;
  const { region: firstCode, regionArea: secondCode } = form.values;
  const isGiven = isShipping && !!given?.length;

  const firstLoad = useLoaded(
    useCallback(async (): Promise<Places> => {
      if (!isRegionGCC || isGiven) return [];
      return isShipping ? CommonService.fetchRegions(countryCode) : CommonService.fetchCountries();
    }, [isRegionGCC, isGiven, isShipping, countryCode]),
  );
  const secondLoad = useLoaded(
    useCallback(
      async () => ({
        of: firstCode,
        places: isRegionGCC && firstCode ? await placesWithin(firstCode, isShipping) : [],
      }),
      [isRegionGCC, firstCode, isShipping],
    ),
  );
  const firsts = (isGiven ? given : firstLoad.value) ?? [];
  const seconds = secondLoad.value?.of === firstCode ? secondLoad.value.places : [];
  const first = named(firsts, firstCode);
  const second = named(seconds, secondCode);

  // Names for as long as the lists that hold them are on their way.
  const [names, setNames] = useState(
    () =>
      host.typed?.names ?? [
        host.existingAddress?.region?.toDropdownOption,
        host.existingAddress?.area?.toDropdownOption,
      ],
  );
  const nameOf = (code: string) => (code ? names.find((option) => option?.value === code) : undefined);
  const chosenFirst = first?.toDropdownOption ?? nameOf(firstCode);
  const chosenSecond = second?.toDropdownOption ?? nameOf(secondCode);

  const isAreaKnown = first instanceof Region && second instanceof RegionArea;
  const reportArea = useEffectEvent(() => isAreaKnown && host.onAreaChange?.(second, first));
  const knownArea = isAreaKnown ? secondCode : '';
  useEffect(() => {
    if (knownArea) reportArea();
  }, [knownArea]);

  function loadMissing(): void {
    if (firstLoad.error) firstLoad.reload();
    if (secondLoad.error) secondLoad.reload();
  }
  const loadError = firstLoad.error || secondLoad.error;
  const offerRetry = useEffectEvent(() => AlertHelper.offerRetry(loadError, loadMissing));
  useEffect(() => {
    if (loadError) offerRetry();
  }, [loadError]);

  return {
    firstOptions: optionsOf(firsts),
    secondOptions: optionsOf(seconds),
    chosenFirst,
    chosenSecond,
    isFirstLoading: firstLoad.isLoading,
    /** The list has come for the chosen country of a billing address, and is empty. */
    hasNoStates: !isShipping && !!firstCode && secondLoad.value?.of === firstCode && seconds.length === 0,
    loadMissing,

    /** Both levels at once, as the full-screen picker gives them. */
    choose(firstOption: DropdownOption, secondOption: DropdownOption): void {
      setNames([firstOption, secondOption]);
      form.setFieldValue('region', firstOption.value);
      form.setFieldValue('regionArea', secondOption.value);
      loadMissing();
    },

    /** The records of a shipping address. When the line fails, codes and names have to do. */
    async resolve(): Promise<Place> {
      if (!isShipping) return {};
      const area = second ?? named(await placesWithin(firstCode, true).catch(() => []), secondCode);
      return {
        region:
          first instanceof Region ? first : new Region({ isoCode: firstCode, name: chosenFirst?.label }),
        area:
          area instanceof RegionArea ? area : new RegionArea({ code: secondCode, name: chosenSecond?.label }),
      };
    },
  };
}

export type PlaceChoice = ReturnType<typeof usePlaceChoice>;
