import { builtWhenRead } from '../shared/builtWhenRead';
import { orvella } from './orvella';

export const indiaStorefronts = builtWhenRead({
  orvella: () => orvella(),
});
