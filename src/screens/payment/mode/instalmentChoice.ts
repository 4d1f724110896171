import { encodeRecord } from '#/features/payment/gateway/encodeRecord';
import type { BillingDetails } from '#/features/payment/models/BillingDetails';
import type { InstallmentDetail } from '#/features/payment/models/InstallmentDetail';
import type { InstallmentPlan } from '#/features/payment/models/InstallmentPlan';
import { isCardMode } from '#/features/payment/paymentModes';
import { wayToPay } from '#/features/payment/waysToPay';
import { displayPrice } from '#/i18n/displayPrice';
import { I18nService } from '#/i18n/I18nService';

export const planPrice = (plan: InstallmentPlan, currency: string): string =>
  displayPrice(currency, plan.installmentAmountFormattedWithoutCurrency);

interface Offer {
  readonly billing?: BillingDetails;
  readonly details?: InstallmentDetail;
  readonly issuerCode: string;
  readonly currency: string;
}

/**
 * A bank's plan as the order carries it and as the total's footnote tells it. Paying in full has an empty code. Below
 * its least total, and while no card pays, a plan is left out without a word; any other one that is no longer offered
 * `isGone`.
 */
export function instalmentChoice(
  { billing, details, issuerCode, currency }: Offer,
  planCode: string | undefined,
) {
  const { cartEligibility, minimumThreshold: least = 0 } = billing?.installmentEligibleData ?? {};
  // The backend may judge by what the goods cost, before credit and gift cards.
  const isEnough = cartEligibility || (billing?.cart?.totalPrice.known ?? least) >= least;
  const mode = billing?.selectedPayMode ?? '';
  const isOpen = isEnough && wayToPay(mode)?.needs === 'card';
  const plan = details?.plans.find((it) => isOpen && it.planCode === planCode);
  if (!details || !plan) {
    const isGone = isOpen && !!planCode && isCardMode(mode);
    return { planCode: undefined, record: '', description: '', isGone };
  }
  const tenure = plan.installmentsNo;
  return {
    planCode,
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
    isGone: false,
  };
}
