/*
 * Derives the start, success and failure types of the delivery fetch from one pair of names.
 */
import { renamedTypes } from '../actionTypes';

export const ConceptActionTypes = {
  DELIVERY: renamedTypes('FETCH_DELIVERY', 'Concepts/FETCH_DELIVERY_AND_RETURN'),
};
