import type { AreaScreens } from '../AreaScreens';
import { MyCreditScreen } from './credit/MyCreditScreen';
import { ReferralScreen } from './referral/ReferralScreen';

export const walletScreens = {
  MyCreditScreen: () => MyCreditScreen,
  ReferralScreen: () => ReferralScreen,
} satisfies AreaScreens;
