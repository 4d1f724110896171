import type { AreaScreens } from '../AreaScreens';
import { LoyaltyClaimNewScreen } from './claim/LoyaltyClaimNewScreen';
import { LoyaltyOtpNewScreen } from './code/LoyaltyOtpNewScreen';
import { LoyaltyCreateNewScreen } from './create/LoyaltyCreateNewScreen';
import { LoyaltyErrorNewScreen } from './error/LoyaltyErrorNewScreen';
import { LoyaltyNewScreen } from './hub/LoyaltyNewScreen';
import { LoyaltyConfirmationScreen } from './older/LoyaltyConfirmationScreen';
import { LoyaltyCreateScreen } from './older/LoyaltyCreateScreen';
import { LoyaltyOtpScreen } from './older/LoyaltyOtpScreen';
import { LoyaltyScreen } from './older/LoyaltyScreen';
import { VeloraPopupAccountFoundScreen } from './popUps/VeloraPopupAccountFoundScreen';
import { VeloraPopupBecomeMemberScreen } from './popUps/VeloraPopupBecomeMemberScreen';

export const loyaltyScreens = {
  LoyaltyClaimNewScreen: () => LoyaltyClaimNewScreen,
  LoyaltyOtpNewScreen: () => LoyaltyOtpNewScreen,
  LoyaltyCreateNewScreen: () => LoyaltyCreateNewScreen,
  LoyaltyErrorNewScreen: () => LoyaltyErrorNewScreen,
  LoyaltyNewScreen: () => LoyaltyNewScreen,
  LoyaltyConfirmationScreen: () => LoyaltyConfirmationScreen,
  LoyaltyCreateScreen: () => LoyaltyCreateScreen,
  LoyaltyOtpScreen: () => LoyaltyOtpScreen,
  LoyaltyScreen: () => LoyaltyScreen,
  VeloraPopupAccountFoundScreen: () => VeloraPopupAccountFoundScreen,
  VeloraPopupBecomeMemberScreen: () => VeloraPopupBecomeMemberScreen,
} satisfies AreaScreens;
