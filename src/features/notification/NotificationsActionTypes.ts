/*
 * Names the start, success and failure types of three notification requests.
 */
import { operationTypes } from '../actionTypes';

export const NotificationsActionTypes = operationTypes(
  'NOTIFICATIONS/',
  'FETCH_NOTIFICATIONS',
  'FETCH_NOTIFICATIONS_COUNT',
  'FETCH_NOTIFICATIONS_ENABLE',
);
