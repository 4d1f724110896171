import type { Dispatch } from 'redux';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { GAActions } from '#/events/GAActions';
import { GACustomDimensionKey as Key } from '#/events/GACustomDimensionKey';
import { GACustomDimensionValue as Value } from '#/events/GACustomDimensionValue';
import { GAEvents } from '#/events/GAEvents';
import { GALabel } from '#/events/GALabel';
import { SignInType } from '#/events/SignInType';
import type { Profile } from '#/models/Profile';

const flows = {
  signIn: { touchpoint: Key.signInTouchpoint, method: Key.signInMethod, form: GALabel.email },
  signUp: { touchpoint: Key.signUpTouchpoint, method: Key.signUpMethod, form: GALabel.sign_up },
} as const;

export type AuthFlow = keyof typeof flows;

const methods = { email: Value.email, facebook: Value.fb, apple: Value.apple } as const;

/** What sign-in and sign-up report alike. */
export function authEvents(dispatch: Dispatch, flow: AuthFlow, fromBasket = false) {
  const { touchpoint, method, form } = flows[flow];
  const event = GAEvents[flow];
  const dimension = (key: string, value: string) =>
    dispatch(AnalyticsActions.setCustomDimension({ key, value }));
  const setDimensions = (type?: SignInType) => {
    dimension(touchpoint, fromBasket ? Value.checkout : Value.nonCheckout);
    if (type) dimension(method, methods[type]);
  };
  const track = (eventAction: string, eventLabel: string, type?: SignInType) => {
    setDimensions(type);
    dispatch(AnalyticsActions.trackEvent({ event, eventAction, eventLabel }));
  };
  return {
    dimension,
    setDimensions,
    viewed: () => track(GAActions.view, GALabel.na),
    clicked: (label: string) => track(GAActions.click, label),
    started: (type: SignInType) =>
      track(GAActions.buttonClick, type === SignInType.email ? form : GALabel[type], type),
    phoneStatus({ overview }: Profile): void {
      if (overview)
        dimension(Key.phoneStatus, overview.isUserProfilePhoneVerified ? Value.verified : Value.notVerified);
    },
    succeeded: (type: SignInType) => track(GAActions.success, GALabel.na, type),
    failed: (eventLabel = '') =>
      void dispatch(AnalyticsActions.trackEvent({ event, eventAction: GAActions.error, eventLabel })),
  };
}
