/*
 * Gathers three tables of names under one object.
 */
import { CS } from './CS';
import { GA } from './GA';
import { ListNamesForScreens } from './ListNamesForScreens';

export const AnalyticsScreenNames = { GA, CS, ListNamesForScreens };
