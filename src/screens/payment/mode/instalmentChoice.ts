import { encodeRecord } from '#/features/payment/gateway/encodeRecord';
import type { InstallmentDetail } from '#/features/payment/models/InstallmentDetail';
import type { InstallmentPlan } from '#/features/payment/models/InstallmentPlan';
import { displayPrice } from '#/i18n/displayPrice';
import { I18nService } from '#/i18n/I18nService';

export const planPrice = (plan: InstallmentPlan, currency: string): string =>
  displayPrice(currency, plan.installmentAmountFormattedWithoutCurrency);

interface Offer {
  readonly details?: InstallmentDetail;
  readonly issuerCode: string;
  readonly currency: string;
}

/** A bank's plan as the order carries it and as the total's footnote tells it. Paying in full has an empty code. */
export function instalmentChoice({ details, issuerCode, currency }: Offer, planCode: string | undefined) {
  const plan = details?.plans.find((it) => it.planCode === planCode);
  if (!details || !plan) return { record: '', description: '' };
  const tenure = plan.installmentsNo;
  return {
    record: encodeRecord({
      bankName: details.issuerName,
      bankIdentifier: issuerCode,
      installmentPlanId: plan.planCode,
      rateOfInterest: plan.interestRate,
      tenure,
      installmentAmount: plan.installmentAmount,
      installmentTotalAmount: details.fullPaymentAmount,
    }),
    description:
      plan.planCode && I18nService.t('checkOut:emiTotalDesc', { tenure, amount: planPrice(plan, currency) }),
  };
}
