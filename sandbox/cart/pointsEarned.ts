import type { Bill } from './billOf';
import { points } from './offers';

export const pointsEarned = ({ money, subTotal }: Bill): number =>
  Math.floor(subTotal / money.ofDirhams(points.oneFor));
