import { useMemo, useState } from 'react';
import { useDispatch } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import type { AddressListParams } from '#/components/address/AddressListParams';
import { placesWithin } from '#/components/address/placesWithin';
import { failureText } from '#/components/hooks/failureText';
import { useNewest } from '#/components/hooks/useNewest';
import { ClickEvents } from '#/features/recommendations/ClickEvents';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import type { DropdownOption } from '#/models/DropdownOption';
import { useAppNavigation } from '#/navigation/AppNavigation';
import type { Entry } from './buildAlphabetSections';

interface Steps {
  readonly first?: DropdownOption;
  /** What lies within the first choice. With any, the second step shows; with none, the shopper is told so. */
  readonly within?: readonly DropdownOption[];
}

const toEntry = ({ label, value }: DropdownOption): Entry => ({ value: label, key: value });
const toChoice = ({ value, key }: Entry): DropdownOption => ({ label: value, value: key });

/** A region and then its area, or a country and then its state. */
export function useTwoSteps(params: AddressListParams, isShipping: boolean) {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const [{ first, within }, setSteps] = useState<Steps>({ first: params.selectedRegion });
  const newest = useNewest();
  const isSecondStep = !!within?.length;
  const offered = isSecondStep ? within : params.regionNames;
  const report = (name: string) => dispatch(RecommendationActions.sendRecommendationClickEvent({ name }));

  function handBack(...chosen: readonly [first: DropdownOption, second: DropdownOption]): void {
    params.onCallback?.(...chosen);
    navigation.goBack();
  }

  async function pickFirst(choice: DropdownOption): Promise<void> {
    const isCurrent = newest.begin();
    if (choice.value) {
      const places = await placesWithin(choice.value, isShipping).catch((failure) => {
        // Another tap on the choice asks again.
        if (isCurrent()) AlertHelper.error({ title: failureText(failure) });
      });
      if (!places || !isCurrent()) return;
      // A country without states is a whole choice.
      if (!isShipping && places.length === 0) handBack(choice, { label: '', value: '' });
      else setSteps({ first: choice, within: places.map((place) => place.toDropdownOption) });
    }
    report(ClickEvents.SIMPLIFIED_AREA_SELECTOR_SELECT_CITY);
  }

  function pickSecond(choice: DropdownOption): void {
    report(ClickEvents.SIMPLIFIED_AREA_SELECTOR_SELECT_AREA);
    if (first) handBack(first, choice);
  }

  return {
    first,
    isSecondStep,
    isFirstEmpty: within?.length === 0,
    entries: useMemo(() => offered?.map(toEntry) ?? [], [offered]),
    pick: (entry: Entry): void => void (isSecondStep ? pickSecond : pickFirst)(toChoice(entry)),
    showFirstStep: () => isSecondStep && setSteps({ first }),
  };
}
