import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ask } from '#/features/ask';
import { Pages } from '#/features/recommendations/Pages';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import { I18nService } from '#/i18n/I18nService';

/** Checkout waits no longer than this for an experiment. */
const patience = 2000;

interface Experience {
  readonly slotNodeId?: string;
  readonly metadata?: readonly { readonly banner_url_en?: string; readonly banner_url_ar?: string }[];
}

/** The experiment on how pickup points are offered. */
export function useShippingExperience() {
  const dispatch = useDispatch();
  const [isLoading, setLoading] = useState(true);
  const experience: Experience | null | undefined = useSelector(
    RecommendationSelector.getShippingFodelUiDetails,
  );
  useEffect(() => {
    const end = () => setLoading(false);
    ask<string>(
      dispatch,
      (onCallback) =>
        RecommendationActions.getExperienceForShippingPage({ pageName: Pages.Shipping, onCallback }),
      patience,
    ).then(end, end);
  }, [dispatch]);
  const [banners] = experience?.metadata ?? [];
  return {
    isLoading,
    slotNodeId: experience?.slotNodeId ?? '',
    banner: I18nService.isRTL ? banners?.banner_url_ar : banners?.banner_url_en,
  };
}
