import { selectModel } from '../modelSelector';
import type { ConceptState } from './ConceptState';
import { DeliveryData } from './models/DeliveryData';

interface WithConcept {
  readonly concept: ConceptState;
}

/** Reads the `concept` slice. Screens take the model through `useModel`. */
export const ConceptSelectors = {
  getDeliveryAndReturn: selectModel(DeliveryData, ({ concept }: WithConcept) => concept.delivery),
  getDeliveryAndReturnLoading: ({ concept }: WithConcept) => concept.loaders.delivery,
  getDeliveryAndReturnError: ({ concept }: WithConcept) => concept.error.delivery,
};
