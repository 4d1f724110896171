import type { ComponentType } from 'react';
import type { ScreenProps } from '#/navigation/AppNavigation';
import type { ScreenName } from '#/navigation/navigatorTree';
import { AppConfigErrorScreen } from '#/screens/blocking/AppConfigErrorScreen';
import { AppMaintenanceScreen } from '#/screens/blocking/AppMaintenanceScreen';
import { AppUpgradeScreen } from '#/screens/blocking/AppUpgradeScreen';
import { DecommissionScreen } from '#/screens/blocking/DecommissionScreen';
import { NotHereYetScreen } from '#/screens/NotHereYetScreen';
import { CountryLanguageScreen } from '#/screens/onboarding/CountryLanguageScreen';
import { CountrySelectionScreen } from '#/screens/onboarding/CountrySelectionScreen';
import { DeptSelectionOnBoardingScreen } from '#/screens/onboarding/DeptSelectionOnBoardingScreen';
import { FeatureOnBoardingScreen } from '#/screens/onboarding/FeatureOnBoardingScreen';
import { LaunchScreen } from '#/screens/onboarding/LaunchScreen';
import { NotifyMeScreen } from '#/screens/onboarding/NotifyMeScreen';
import { USPWalkThroughScreen } from '#/screens/onboarding/USPWalkThroughScreen';
import { CommonWebViewScreen } from '#/screens/webContent/CommonWebViewScreen';
import { HtmlWebViewScreen } from '#/screens/webContent/HtmlWebViewScreen';

// biome-ignore lint/suspicious/noExplicitAny: every screen tells its own parameters
type Screen = ComponentType<ScreenProps<any>>;

/** The screens that are there. A screen's module runs when it is first opened. */
const finished = {
  AppConfigErrorScreen: () => AppConfigErrorScreen,
  AppMaintenanceScreen: () => AppMaintenanceScreen,
  AppUpgradeScreen: () => AppUpgradeScreen,
  CommonWebViewScreen: () => CommonWebViewScreen,
  CountryLanguageScreen: () => CountryLanguageScreen,
  CountrySelectionScreen: () => CountrySelectionScreen,
  DecommissionScreen: () => DecommissionScreen,
  FeatureOnBoardingScreen: () => FeatureOnBoardingScreen,
  HtmlWebViewScreen: () => HtmlWebViewScreen,
  LaunchScreen: () => LaunchScreen,
  DeptSelectionOnBoardingScreen: () => DeptSelectionOnBoardingScreen,
  NotifyMeScreen: () => NotifyMeScreen,
  USPWalkThroughScreen: () => USPWalkThroughScreen,
} satisfies Partial<Record<ScreenName, () => Screen>>;

type LaterScreen = Exclude<ScreenName, keyof typeof finished>;

/** What the shop still lacks: opening one of these says so. */
const later: readonly LaterScreen[] = [
  'AccountSettingScreen',
  'AddBillingAddressScreen',
  'AddGiftCardScreen',
  'AddNewReviewScreen',
  'AddPaymentCardScreen',
  'AddressListScreen',
  'AddressSearchListScreen',
  'BasketScreen',
  'BlankScreen',
  'CategoryFilterScreen',
  'ChangePasswordScreen',
  'ClickCollectDefaultStoresScreen',
  'ClickCollectStoreSelectionScreen',
  'CommunicationsScreen',
  'ConceptLandingScreen',
  'ConfirmMobileNumberScreen',
  'DeliveryAndReturnScreen',
  'DeliveryAreasScreen',
  'DepartmentListingScreen',
  'DepartmentScreen',
  'EasyPaymentPlansScreen',
  'EditProfileScreen',
  'EmiDetailScreen',
  'FavouritesScreen',
  'FodelPlacesListScreen',
  'FodelStoreDetailsScreen',
  'FodelStoresListScreen',
  'ForgotPasswordScreen',
  'GiftCardAddContactDetailsScreen',
  'GiftCardLandingScreen',
  'GiftCardListScreen',
  'HomeScreen',
  'InHouseLandingScreen',
  'LoyaltyClaimNewScreen',
  'LoyaltyConfirmationScreen',
  'LoyaltyCreateNewScreen',
  'LoyaltyCreateScreen',
  'LoyaltyErrorNewScreen',
  'LoyaltyNewScreen',
  'LoyaltyOtpNewScreen',
  'LoyaltyOtpScreen',
  'LoyaltyScreen',
  'MobileNumberInUseScreen',
  'MoreScreen',
  'MyAccountAddAddressScreen',
  'MyAccountAddressBookScreen',
  'MyAccountPaymentScreen',
  'MyAccountScreen',
  'MyAccountSubScreen',
  'MyCreditScreen',
  'MyReviewsScreen',
  'NoSearchResultsScreen',
  'NotificationCentreScreen',
  'NotificationsSettingScreen',
  'OffersScreen',
  'OrderConfirmationScreen',
  'OrderDetailsScreen',
  'OrderHistoryScreen',
  'PaymentGatewayScreen',
  'PaymentScreen',
  'PreCheckoutScreen',
  'ProductDetailsScreen',
  'ProductSearchScreen',
  'ReferralScreen',
  'RefineScreen',
  'RefineSelectionScreen',
  'ResetPasswordScreen',
  'SearchScreen',
  'ShippingScreen',
  'ShopMoreBrandsScreen',
  'ShopScreen',
  'SignInScreen',
  'SignUpScreen',
  'StoreLocationScreen',
  'StoreMapSearchScreen',
  'StoreSearchScreen',
  'VeloraPopupAccountFoundScreen',
  'VeloraPopupBecomeMemberScreen',
  'WriteToUsScreen',
];

const notHereYet = Object.fromEntries(later.map((name) => [name, () => NotHereYetScreen]));

export const screens: Readonly<Record<ScreenName, () => Screen>> = {
  ...(notHereYet as Record<LaterScreen, () => Screen>),
  ...finished,
};
