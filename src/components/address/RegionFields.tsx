import { useEffect, useEffectEvent, useState } from 'react';
import type { Locale } from '#/i18n/Locale';
import { useTranslation } from '#/i18n/useTranslation';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import { DropdownViewState } from '../atoms/dropdown/DropdownViewState';
import { FieldPair } from '../forms/FieldPair';
import { FormDropdown } from '../forms/FormDropdown';
import { FormField } from '../forms/FormField';
import { FormUtils } from '../forms/FormUtils';
import type { AddressFormHandle } from './AddressFormProps';
import type { PlaceChoice } from './usePlaceChoice';

interface Props {
  form: AddressFormHandle;
  locale: Locale;
  choice: PlaceChoice;
  isShipping: boolean;
  /** Both fields open the full-screen picker. */
  isSimplified: boolean;
}

/** Opens the full-screen picker as soon as there is something to pick from. */
function useAddressList(choice: PlaceChoice, isShipping: boolean): () => void {
  const navigation = useAppNavigation();
  const [isAsked, setAsked] = useState(false);
  const open = useEffectEvent(() => {
    setAsked(false);
    if (!navigation.isFocused() || choice.firstOptions.length === 0) return;
    navigation.navigate(routeInStack(navigation.stackId, RouteNames.addressList), {
      regionNames: choice.firstOptions,
      selectedRegion: choice.chosenFirst,
      isAddingShippingAddress: isShipping,
      onCallback: choice.choose,
    });
  });
  useEffect(() => {
    if (isAsked && !choice.isFirstLoading) open();
  }, [isAsked, choice.isFirstLoading]);
  return () => {
    choice.loadMissing();
    setAsked(true);
  };
}

/** Region and area side by side; country and state of a billing address. */
export function RegionFields({ form, locale, choice, isShipping, isSimplified }: Props) {
  const { t } = useTranslation('myAccount');
  const openAddressList = useAddressList(choice, isShipping);
  const own = FormUtils.formLabel(locale.countryCode);
  const labels = isShipping ? own : { city: t('country'), state: t('common:state') };
  const view = isSimplified && {
    dropDownViewType: DropdownViewState.SIMPLIFIED_VIEW,
    onPress: openAddressList,
  };
  const offer = (all: PlaceChoice['firstOptions'], chosen: PlaceChoice['chosenFirst']) =>
    chosen && (isSimplified || all.length === 0) ? [chosen] : all;
  const secondOptions = offer(choice.secondOptions, choice.chosenSecond);
  return (
    <FieldPair>
      <FormField label={labels.city}>
        <FormDropdown
          name="region"
          formProps={form}
          placeholder={isShipping ? own.city : t('selectBillingCountry')}
          options={offer(choice.firstOptions, choice.chosenFirst)}
          onChange={(code) => {
            if (code === form.values.region) choice.loadMissing();
            else form.setFieldValue('regionArea', '');
          }}
          {...view}
        />
      </FormField>
      <FormField label={labels.state}>
        <FormDropdown
          name="regionArea"
          formProps={form}
          placeholder={t(isShipping ? 'selectArea' : 'common:selectState')}
          options={secondOptions}
          isDisabled={secondOptions.length === 0}
          {...view}
        />
      </FormField>
    </FieldPair>
  );
}
