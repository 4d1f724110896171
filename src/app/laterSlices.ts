import { CommonActionTypes } from '#/events/CommonActions';

/** A slice whose feature is still to come: readers find its initial state, also after a reset. */
const waiting =
  <S extends object>(initial: S) =>
  (state: S = initial, action: { readonly type: string }): S =>
    action.type === CommonActionTypes.RESET_USER_STATE ? initial : state;

export const laterSlices = {
  product: waiting({}),
  recommendations: waiting({}),
  search: waiting({}),
  notification: waiting({}),
};
