/*
 * Gathers the Oman brands, each behind a function that builds its record when called.
 */
import { builtWhenRead } from '../shared/builtWhenRead';
import { dastrel } from './dastrel';
import { karvel } from './karvel';
import { vorn } from './vorn';

export const omanStorefronts = builtWhenRead({
  dastrel: () => dastrel(),
  vorn: () => vorn(),
  karvel: () => karvel(),
});
