import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import {
  type DecisionRequest,
  RecommendationActions,
  type SlotDecision,
} from '#/features/recommendations/RecommendationActions';

export type Decisions<Slot extends string> = Readonly<Partial<Record<Slot, SlotDecision>>>;

const undecided = {};

/**
 * What the experience service decides for some slots of a page: `decisions[slot]?.isVariant`. There are none until
 * it has answered, and it may never answer. Nothing is asked without a request; it asks anew when page, product,
 * variables or slots change, so neither argument needs to keep its identity.
 */
export function useExperiments<Slot extends string>(
  request: DecisionRequest | undefined,
  slots: readonly Slot[],
  onDecided?: (decisions: Decisions<Slot>) => void,
): Decisions<Slot> {
  const dispatch = useDispatch();
  const question =
    request && JSON.stringify([request.pageType, request.product?.code, request.customVariables, slots]);
  const [answer, setAnswer] = useState<{ question: string; decisions: Decisions<Slot> }>();
  const tell = useEffectEvent((decisions: Decisions<Slot>) => onDecided?.(decisions));
  const ask = useEffectEvent((callback: (decisions: Decisions<string>) => void) => {
    if (!request) return;
    dispatch(
      RecommendationActions.fetchABTestDataFromMonetate({ abTestData: request, slotNode: slots, callback }),
    );
  });

  useEffect(() => {
    if (!question) return;
    let isWanted = true;
    ask((decisions) => {
      if (!isWanted) return;
      setAnswer({ question, decisions });
      tell(decisions);
    });
    return () => {
      isWanted = false;
    };
  }, [question]);

  return answer && answer.question === question ? answer.decisions : (undecided as Decisions<Slot>);
}
