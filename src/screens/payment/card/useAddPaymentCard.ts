import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { UserActions } from '#/features/user/UserActions';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';

export interface AddPaymentCardParams<Result> {
  readonly isFromCheckOut?: boolean;
  /** Tells checkout what the gateway answered. */
  readonly onCallback?: (result: Result) => void;
  /** The screen stands in for a list without cards. */
  readonly isEmpty?: boolean;
}

/** Gives what follows a card that the gateway accepted. Billing addresses typed for it end with the screen. */
export function useAddPaymentCard<Result>({
  isFromCheckOut,
  onCallback,
  isEmpty,
}: AddPaymentCardParams<Result>): (result: Result) => void {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  useEffect(() => () => void dispatch(UserActions.removeNewBillingAddress()), [dispatch]);
  return (result) => {
    if (isEmpty && !isFromCheckOut) navigation.replace(RouteNames.myAccountPayment);
    else navigation.goBack();
    if (isFromCheckOut) onCallback?.(result);
    dispatch(UserActions.fetchUserPayment());
  };
}
