import type { AreaScreens } from '../AreaScreens';
import { CountryLanguageScreen } from './CountryLanguageScreen';
import { CountrySelectionScreen } from './CountrySelectionScreen';
import { DeptSelectionOnBoardingScreen } from './DeptSelectionOnBoardingScreen';
import { FeatureOnBoardingScreen } from './FeatureOnBoardingScreen';
import { NotifyMeScreen } from './NotifyMeScreen';
import { USPWalkThroughScreen } from './USPWalkThroughScreen';

export const onboardingScreens = {
  CountryLanguageScreen: () => CountryLanguageScreen,
  CountrySelectionScreen: () => CountrySelectionScreen,
  DeptSelectionOnBoardingScreen: () => DeptSelectionOnBoardingScreen,
  FeatureOnBoardingScreen: () => FeatureOnBoardingScreen,
  NotifyMeScreen: () => NotifyMeScreen,
  USPWalkThroughScreen: () => USPWalkThroughScreen,
} satisfies AreaScreens;
