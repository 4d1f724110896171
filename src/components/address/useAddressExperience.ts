import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import type { AddressPageMonetateExperienceDetails } from '#/features/recommendations/models/AddressPageMonetateExperienceDetails';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import type { RecommendationState } from '#/features/recommendations/RecommendationState';

/** After that the shopper may begin to type; a late answer still shapes the form. */
const longestWait = 2000;

/** What experiments change in the address form of this page. */
export function useAddressExperience(screenName: string | undefined) {
  const store = useStore<{ recommendations: RecommendationState }>();
  const [isLoading, setLoading] = useState(!!screenName);
  const [experience, setExperience] = useState<AddressPageMonetateExperienceDetails>();
  useEffect(() => {
    if (!screenName) return undefined;
    const timer = setTimeout(() => setLoading(false), longestWait);
    const onCallback = () => {
      // The store keeps the newest answer only, which may be that of another page's form.
      setExperience(RecommendationSelector.getAddressPageExperience(store.getState()));
      setLoading(false);
    };
    store.dispatch(RecommendationActions.getMonetateExperienceForAddressForm({ screenName, onCallback }));
    return () => clearTimeout(timer);
  }, [store, screenName]);
  return { experience, isLoading };
}
