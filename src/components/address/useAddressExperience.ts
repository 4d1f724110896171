import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { ask } from '#/features/ask';
import { useModel } from '#/features/modelSelector';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';

/** After that the shopper may begin to type; a late answer still shapes the form. */
const longestWait = 2000;

/** What experiments change in the address form of this page. */
export function useAddressExperience(screenName: string | undefined) {
  const dispatch = useDispatch();
  const [isLoading, setLoading] = useState(!!screenName);
  useEffect(() => {
    if (!screenName) return;
    const done = () => setLoading(false);
    ask(
      dispatch,
      (onCallback) => RecommendationActions.getMonetateExperienceForAddressForm({ screenName, onCallback }),
      longestWait,
    ).then(done, done);
  }, [dispatch, screenName]);
  return { experience: useModel(RecommendationSelector.getAddressPageExperience), isLoading };
}
