import { useMemo } from 'react';
import { useDispatch } from 'react-redux';
import { useExperiments } from '#/components/recommendations/useExperiments';
import { ConfigHelper } from '#/config/ConfigHelper';
import { ABTestSlotNode } from '#/features/recommendations/ABTestSlotNode';
import { Pages } from '#/features/recommendations/Pages';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';

const {
  RATINGS_ON_PDP: ratings,
  pdpPROMOTION: promotion,
  USP_PAYMENT_OVERVIEW_CUSTOMIZED_PDP: benefits,
  PREBASKET_CALCULATION: preBasket,
} = ABTestSlotNode;
const pdpOpenExperimentSlots = [ratings, promotion, benefits, preBasket];

/** The looks that are asked for as the page opens. Without an answer the page keeps its usual ones. */
export function useOpeningExperiments() {
  const dispatch = useDispatch();
  const decisions = useExperiments(
    { pageType: Pages.PDP, customVariables: [] },
    pdpOpenExperimentSlots,
    (decided) => {
      ConfigHelper.isSimplifiedPDPEnabledViaMonetate = decided[benefits]?.isVariant === true;
      const calculation = decided[preBasket];
      dispatch(
        RecommendationActions.fetchPrebasketCalculationFlagDone(
          calculation?.isVariant ? calculation.action : null,
        ),
      );
    },
  );
  return useMemo(
    () => ({
      beTheFirstOneToReview: decisions[ratings]?.isVariant === true,
      shouldShowNewPromoView: decisions[promotion]?.isVariant === true,
      uspOverviewCustomizedPDP: decisions[benefits]?.isVariant === true,
      /** The payment logos give way, unless the service has decided against it. */
      paymentLogoCustomPDP: decisions[benefits]?.isVariant !== false,
    }),
    [decisions],
  );
}

export type OpeningExperiments = ReturnType<typeof useOpeningExperiments>;
