/*
 * Derives the action types of the discount fetch, all under `Referral/`.
 */
import { operationTypes } from '../actionTypes';

export const ReferralActionTypes = operationTypes('Referral/', 'FETCH_REFERRAL_DISCOUNT');
