import type { AreaScreens } from '../AreaScreens';
import { MyCreditScreen } from './credit/MyCreditScreen';
import { ReferralScreen } from './referral/ReferralScreen';

export const walletScreens: AreaScreens = {
  MyCreditScreen: () => MyCreditScreen,
  ReferralScreen: () => ReferralScreen,
};
