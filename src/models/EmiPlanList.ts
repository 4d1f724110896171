import { many, model } from '#/utils/model';
import { EmiPlan } from './EmiPlan';

export class EmiPlanList extends model('EmiPlanList', { emiPlans: many(() => EmiPlan, 'emiPlans') }) {}
