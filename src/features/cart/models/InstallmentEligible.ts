import { flag, model, number } from '#/utils/model';

export class InstallmentEligible extends model('InstallmentEligible', {
  cartEligibility: flag('cartEligibility'),
  emiEnabled: flag('emiEnabled'),
  /** The lowest total that can be paid in instalments. */
  minimumThreshold: number('minimumThreshold'),
}) {}
