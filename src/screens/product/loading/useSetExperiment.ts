import { useExperiments } from '#/components/recommendations/useExperiments';
import { ABTestSlotNode } from '#/features/recommendations/ABTestSlotNode';
import { Pages } from '#/features/recommendations/Pages';

/** Whether the shopper gets a set's pieces as a list to buy from, in place of the collection's rail. */
export function useSetExperiment(isSetOnly: boolean): boolean {
  const slot = isSetOnly ? ABTestSlotNode.NON_SELLABLE_MODULAR_PRODUCT : ABTestSlotNode.modularPDP;
  return useExperiments({ pageType: Pages.PDP, customVariables: [] }, [slot])[slot]?.isVariant === true;
}
