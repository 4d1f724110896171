/*
 * Gathers the Bahrain storefronts under their brand names. Each entry is a function around the
 * brand's builder, so making this record builds none of them.
 */
import { builtWhenRead } from '../shared/builtWhenRead';
import { brasko } from './brasko';
import { dastrel } from './dastrel';
import { elphin } from './elphin';
import { karvel } from './karvel';
import { orvella } from './orvella';
import { quillon } from './quillon';
import { tamsik } from './tamsik';
import { vorn } from './vorn';

export const bahrainStorefronts = builtWhenRead({
  orvella: () => orvella(),
  dastrel: () => dastrel(),
  quillon: () => quillon(),
  elphin: () => elphin(),
  brasko: () => brasko(),
  tamsik: () => tamsik(),
  vorn: () => vorn(),
  karvel: () => karvel(),
});
