import { useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { NotificationManager } from '#/analytics/NotificationManager';
import { LoginOriginSource } from '#/api/LoginOriginSource';
import { OtpOriginSource } from '#/api/OtpOriginSource';
import { useHold } from '#/components/hooks/useHold';
import { useOnFocus } from '#/components/hooks/useOnFocus';
import { MobileNumberViewMode } from '#/components/mobileNumber/MobileNumberViewMode';
import { ConfigHelper } from '#/config/ConfigHelper';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { CS } from '#/events/CS';
import { GAActions } from '#/events/GAActions';
import { GAEvents } from '#/events/GAEvents';
import { GALabel } from '#/events/GALabel';
import { SignInType } from '#/events/SignInType';
import { CartSelector } from '#/features/cart/CartSelector';
import { LoyaltyUtils } from '#/features/loyalty/LoyaltyUtils';
import { Pages } from '#/features/recommendations/Pages';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import { type Registration, signInTypeOf } from '#/features/user/auth/Registration';
import type { SignInParams } from '#/features/user/auth/SignInParams';
import { UserSelector } from '#/features/user/UserSelector';
import { NavigationUtils } from '#/links/NavigationUtils';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { CartIdStorage } from '#/storage/CartIdStorage';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { authEvents } from '../authEvents';
import { isBasketCheckout, shouldEnableVerifyOTP } from '../codeRule';
import { resumeCaller } from '../resumeCaller';
import { useAuthAttempts } from '../useAuthAttempts';

type State = Parameters<typeof UserSelector.getUserProfile>[0] &
  Parameters<typeof RecommendationSelector.getSigninOtpCheckoutFlowValue>[0];

/** The ways in, and where each leads. */
export function useSignIn(navigation: AppNavigation, params: SignInParams) {
  const { fromBasket, isFromSignUp, loginOriginSource = LoginOriginSource.OTHER } = params;
  const dispatch = useDispatch();
  const store = useStore<State>();
  const events = authEvents(dispatch, 'signIn', fromBasket);
  const isProfileLoading = useSelector(UserSelector.getUserProfileLoading);
  const isGuest = !useSelector(UserSelector.isUserLoggedIn);
  const isCartLoading = useHold(useSelector(CartSelector.getCreateCartLoading));

  const isCheckout = isBasketCheckout(params);
  useEffect(() => {
    if (isCheckout) dispatch(RecommendationActions.fetchSigninPageExperience({ pageType: Pages.Signin }));
  }, [dispatch, isCheckout]);
  useOnFocus(() => {
    dispatch(AnalyticsActions.trackScreenName({ cs: CS.signIn }));
    events.viewed();
  });

  const addWaitingFavourite = () => params.showFavourites && params.addProductToFavourite?.();

  function dismissScreen(): void {
    params.onDismissCallback?.();
    if (isFromSignUp) NavigationUtils.closeModalNavigation(navigation);
    else navigation.goBack();
    resumeCaller(params, 'onCallback', 'onBuyNowCallback');
  }

  async function onSignInSuccess(registration?: Registration): Promise<void> {
    addWaitingFavourite();
    const type = signInTypeOf(registration);
    const profile = UserSelector.getUserProfile(store.getState());
    if (profile) {
      dispatch(AnalyticsActions.trackSignIn({ type, profile }));
      dispatch(AnalyticsActions.trackLoyaltyID({ value: profile.loyaltyCardNumber }));
      if (type === SignInType.email) events.phoneStatus(profile);
      events.succeeded(type);
    }
    await NotificationManager.getInstance().registerDevice();
    // Who went back while waiting is signed in, and stays where they are.
    if (!navigation.isFocused()) return;

    const asksForCode = shouldEnableVerifyOTP(
      params,
      ConfigHelper.shouldEnableVerifyOTPSignInCheckoutFlow(),
      RecommendationSelector.getSigninOtpCheckoutFlowValue(store.getState()).visible,
    );
    if (profile?.isMobileNumberVerificationRequired && asksForCode) {
      navigation.replace(RouteNames.confirmMobileNumber, {
        ...params,
        mobileNumber: profile.mobileNumber,
        otpOriginSource: OtpOriginSource.SIGN_IN,
        viewMode: MobileNumberViewMode.CONFIRM_MOBILE,
        loginType: type,
      });
      return;
    }
    if (!fromBasket && type === SignInType.email && profile?.overview?.isUserProfilePhoneVerified)
      LoyaltyUtils.presentLoyaltyPopUpViewIfNeeded(navigation);
    dismissScreen();
  }

  const attempts = useAuthAttempts(
    {
      basketLogin: fromBasket,
      onAuthSuccess: onSignInSuccess,
      onAuthFailure: ({ message }) => events.failed(message),
    },
    events.started,
  );

  return {
    ...attempts,
    /** A customer whose profile did not come is no guest: their basket and cards are on the phone. */
    isGuest,
    isLoading: isProfileLoading || isCartLoading,
    signUp(): void {
      events.clicked(GALabel.signUpNow);
      navigation.navigate(RouteNames.signUp, {
        ...params,
        loginOriginSource,
        isFromSignIn: true,
        showFavourites: true,
      });
    },
    forgotPassword(): void {
      events.clicked(GALabel.forgotPassword);
      navigation.navigate(RouteNames.forgotPassword);
    },
    async checkOutAsGuest(): Promise<void> {
      const cart = await CartIdStorage.getGuestCartId().catch(FunctionUtils.noop);
      if (!navigation.isFocused()) return; // a second tap
      if (cart)
        dispatch(
          AnalyticsActions.trackEvent({
            event: GAEvents.cart,
            eventAction: GAActions.checkoutAsaGuest,
            // Never the basket's key: whoever reads the reports could open the basket with it.
            eventLabel: GALabel.na,
          }),
        );
      events.clicked(GALabel.checkoutAsGuest);
      dismissScreen();
      addWaitingFavourite();
    },
  };
}
