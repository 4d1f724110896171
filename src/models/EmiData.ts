import { model, number } from '#/utils/model';
import { InstalmentOffer } from './InstalmentOffer';

const usualThreshold = 1000;

export class EmiData extends model(
  'EmiData',
  { storedThreshold: number('emiThreshold', -1) },
  InstalmentOffer,
) {
  get emiThreshold(): number {
    return this.storedThreshold > 0 ? this.storedThreshold : usualThreshold;
  }
}
