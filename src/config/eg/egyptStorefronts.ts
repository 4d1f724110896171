import { builtWhenRead } from '../shared/builtWhenRead';
import { karvel } from './karvel';
import { vorn } from './vorn';

export const egyptStorefronts = builtWhenRead({
  vorn: () => vorn(),
  karvel: () => karvel(),
});
