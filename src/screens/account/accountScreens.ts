import type { AreaScreens } from '../AreaScreens';
import { AddBillingAddressScreen } from './addresses/AddBillingAddressScreen';
import { MyAccountAddAddressScreen } from './addresses/MyAccountAddAddressScreen';
import { MyAccountAddressBookScreen } from './addresses/MyAccountAddressBookScreen';
import { ResetPasswordScreen } from './auth/reset/ResetPasswordScreen';
import { SignInScreen } from './auth/signIn/SignInScreen';
import { SignUpScreen } from './auth/signUp/SignUpScreen';
import { MyAccountPaymentScreen } from './cards/MyAccountPaymentScreen';
import { MyAccountScreen } from './menu/MyAccountScreen';
import { MyAccountSubScreen } from './menu/MyAccountSubScreen';
import { ConfirmMobileNumberScreen } from './mobile/ConfirmMobileNumberScreen';
import { MobileNumberInUseScreen } from './mobile/MobileNumberInUseScreen';
import { CommunicationsScreen } from './newsletters/CommunicationsScreen';
import { ChangePasswordScreen } from './password/ChangePasswordScreen';
import { ForgotPasswordScreen } from './password/ForgotPasswordScreen';
import { AddressListScreen } from './places/AddressListScreen';
import { AddressSearchListScreen } from './places/AddressSearchListScreen';
import { AccountSettingScreen } from './settings/AccountSettingScreen';
import { EditProfileScreen } from './settings/EditProfileScreen';

export const accountScreens = {
  AccountSettingScreen: () => AccountSettingScreen,
  AddBillingAddressScreen: () => AddBillingAddressScreen,
  AddressListScreen: () => AddressListScreen,
  AddressSearchListScreen: () => AddressSearchListScreen,
  ChangePasswordScreen: () => ChangePasswordScreen,
  CommunicationsScreen: () => CommunicationsScreen,
  ConfirmMobileNumberScreen: () => ConfirmMobileNumberScreen,
  EditProfileScreen: () => EditProfileScreen,
  ForgotPasswordScreen: () => ForgotPasswordScreen,
  MobileNumberInUseScreen: () => MobileNumberInUseScreen,
  MyAccountAddAddressScreen: () => MyAccountAddAddressScreen,
  MyAccountAddressBookScreen: () => MyAccountAddressBookScreen,
  MyAccountPaymentScreen: () => MyAccountPaymentScreen,
  MyAccountScreen: () => MyAccountScreen,
  MyAccountSubScreen: () => MyAccountSubScreen,
  ResetPasswordScreen: () => ResetPasswordScreen,
  SignInScreen: () => SignInScreen,
  SignUpScreen: () => SignUpScreen,
} satisfies AreaScreens;
