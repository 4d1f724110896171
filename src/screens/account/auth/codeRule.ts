import { LoginOriginSource } from '#/api/LoginOriginSource';
import type { AuthReturn } from '#/features/user/auth/SignInParams';

/** A gift card's checkout is `fromBasket` too. */
export const isBasketCheckout = ({ fromBasket = false, loginOriginSource }: AuthReturn): boolean =>
  fromBasket && loginOriginSource === LoginOriginSource.BASKET;

/** Whether a number is verified by code: a basket's checkout is held up for it only as an experiment. */
export const shouldEnableVerifyOTP = (
  params: AuthReturn,
  isEnabled: boolean,
  isInExperiment: boolean,
): boolean => !isBasketCheckout(params) || (isEnabled && isInExperiment);
