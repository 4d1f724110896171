import type { AreaScreens } from '../AreaScreens';
import { ResetPasswordScreen } from './auth/reset/ResetPasswordScreen';
import { SignInScreen } from './auth/signIn/SignInScreen';
import { SignUpScreen } from './auth/signUp/SignUpScreen';
import { ConfirmMobileNumberScreen } from './mobile/ConfirmMobileNumberScreen';
import { MobileNumberInUseScreen } from './mobile/MobileNumberInUseScreen';

export const accountScreens: AreaScreens = {
  ConfirmMobileNumberScreen: () => ConfirmMobileNumberScreen,
  MobileNumberInUseScreen: () => MobileNumberInUseScreen,
  ResetPasswordScreen: () => ResetPasswordScreen,
  SignInScreen: () => SignInScreen,
  SignUpScreen: () => SignUpScreen,
};
