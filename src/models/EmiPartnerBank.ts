import { flag, model, number, one, text } from '#/utils/model';
import type { DropdownOption } from './DropdownOption';
import type { EmiPlan } from './EmiPlan';
import { EmiPlanList } from './EmiPlanList';

/** A bank whose cards can be paid off in instalments. */
export class EmiPartnerBank extends model('EmiPartnerBank', {
  active: flag('active'),
  issuerCode: text('issuerCode'),
  bankThreshold: number('bankThreshold', -1),
  logourl: text('logourl'),
  name: text('name'),
  url: text('url'),
  emiPlanList: one(() => EmiPlanList, 'emiPlanList'),
}) {
  get emiPlans(): readonly EmiPlan[] {
    return this.emiPlanList.emiPlans;
  }
  get toDropdownOption(): DropdownOption {
    return { value: this.issuerCode, label: this.name };
  }
}
