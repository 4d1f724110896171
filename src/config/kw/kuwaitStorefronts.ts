/*
 * Gathers the Kuwait brands under the keys by which the rest of the configuration reads them.
 */
import { builtWhenRead } from '../shared/builtWhenRead';
import { brasko } from './brasko';
import { dastrel } from './dastrel';
import { karvel } from './karvel';
import { nimbra } from './nimbra';
import { orvella } from './orvella';
import { quillon } from './quillon';
import { tamsik } from './tamsik';
import { vorn } from './vorn';

/**
 * Each entry wraps the call in a function, so listing a brand here does not build its record.
 */
export const kuwaitStorefronts = builtWhenRead({
  orvella: () => orvella(),
  nimbra: () => nimbra(),
  dastrel: () => dastrel(),
  quillon: () => quillon(),
  brasko: () => brasko(),
  tamsik: () => tamsik(),
  vorn: () => vorn(),
  karvel: () => karvel(),
});
