/*
 * Keeps the delivery data, its loading flag and its error under the one key 'delivery', driven by
 * the fetch's three actions.
 */
import { slice } from '../slice';
import { ConceptActions as A } from './ConceptActions';
import { initialConceptState } from './ConceptState';

const { stores, operation, reducer } = slice(initialConceptState);

export const conceptReducer = reducer([
  operation(
    'delivery',
    A.getDeliveryAndReturn,
    A.getDeliveryAndReturnSuccess,
    A.getDeliveryAndReturnFailure,
    stores('delivery'),
  ),
]);
