import { isPaidAtDoor } from '#/features/payment/paymentModes';
import type { PaymentPageMonetateExperinceDetails } from '#/features/recommendations/models/PaymentPageMonetateExperinceDetails';

/** What an experiment makes of the button that places the order. Empty where it has no wish. */
export function buttonLookOf(
  experience: PaymentPageMonetateExperinceDetails | undefined,
  mode: string,
  isFromBasket: boolean,
) {
  const forCash = isPaidAtDoor(mode) && experience?.[isFromBasket ? 'submitCOD' : 'buyNowCOD'];
  const look = forCash || experience?.[isFromBasket ? 'submit' : 'buyNow'];
  return {
    title: look?.getDisplayText ?? '',
    backgroundColor: look?.backgroundColor ?? '',
    color: look?.color ?? '',
  };
}
