import { ConfigHelper } from '#/config/ConfigHelper';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { CS } from '#/events/CS';
import { GA } from '#/events/GA';
import { GACustomDimensionKey as Key } from '#/events/GACustomDimensionKey';
import { GACustomDimensionValue as Value } from '#/events/GACustomDimensionValue';
import { GAEvents } from '#/events/GAEvents';
import { GALabel } from '#/events/GALabel';

const { trackScreenName } = AnalyticsActions;
const event = (name: string, eventAction: string, eventLabel: string) =>
  AnalyticsActions.trackEvent({ event: name, eventAction, eventLabel });
const dimension = (key: string, value: string) => AnalyticsActions.setCustomDimension({ key, value });

const addressBook = 'MyAccount > AddressBook';

/** What the account tab and its screens report. */
export const accountEvents = {
  menuShown: () => [
    trackScreenName({ cs: CS.myAccount }),
    event(ConfigHelper.getCategoryName(), 'Navigation - Tab bar Clicked', GALabel.myAccount),
  ],
  signInPressed: () => [
    trackScreenName({ ga: 'SignIn' }),
    dimension(Key.signInTouchpoint, Value.nonCheckout),
    event('sign in', 'button click', 'sign in'),
  ],
  signUpPressed: () => [
    dimension(Key.signUpTouchpoint, Value.nonCheckout),
    event('sign up', 'text click', 'sign up for one today'),
  ],
  signedOut: () => [
    dimension(Key.signInType, ''),
    dimension(Key.verifiedPhone, Value.no),
    dimension(Key.veloraAccount, Value.notFound),
    dimension(Key.veloraStatus, Value.notFound),
    dimension(Key.veloraLinkedStatus, Value.notLinked),
    dimension(Key.phoneStatus, Value.notVerified),
    dimension(Key.phoneProfile, Value.no),
    dimension(Key.loginStatus, Value.guest),
    dimension(Key.veloraOkToRedeem, Value.no),
    event('sign out', 'click', 'sign out'),
  ],

  addressBookOpened: () => trackScreenName({ ga: addressBook, cs: addressBook }),
  /** The reports know customers, not guests, by this label. */
  addressSent: (isCustomer: boolean) => event('CART', 'new_address_added', isCustomer ? 'guest_user' : ''),
  cardsOpened: () => trackScreenName({ ga: GA.myPayment }),
  addCardPressed: () => trackScreenName({ ga: GA.myPaymentAddCard, cs: CS.myPaymentAddNewCard }),

  forgotPasswordOpened: () => trackScreenName({ cs: CS.forgotPassword }),
  forgotPasswordPressed: (button: 'Submit' | 'Resend') => event(GAEvents.forgotPassword, 'click', button),
};
