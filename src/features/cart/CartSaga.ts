import type { Work } from '../workflow';
import { additionWorkflow } from './workflow/additionWorkflow';
import { checkoutWorkflow } from './workflow/checkoutWorkflow';
import { lifecycleWorkflow } from './workflow/lifecycleWorkflow';
import { totalWorkflow } from './workflow/totalWorkflow';

export function* watchCart(): Work {
  yield* [...lifecycleWorkflow(), ...additionWorkflow, ...totalWorkflow, ...checkoutWorkflow];
}
