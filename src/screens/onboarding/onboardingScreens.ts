import type { AreaScreens } from '../AreaScreens';
import { CountryLanguageScreen } from './country/CountryLanguageScreen';
import { CountrySelectionScreen } from './country/CountrySelectionScreen';
import { DeptSelectionOnBoardingScreen } from './department/DeptSelectionOnBoardingScreen';
import { FeatureOnBoardingScreen } from './introduction/FeatureOnBoardingScreen';
import { NotifyMeScreen } from './introduction/NotifyMeScreen';
import { USPWalkThroughScreen } from './introduction/USPWalkThroughScreen';

export const onboardingScreens = {
  CountryLanguageScreen: () => CountryLanguageScreen,
  CountrySelectionScreen: () => CountrySelectionScreen,
  DeptSelectionOnBoardingScreen: () => DeptSelectionOnBoardingScreen,
  FeatureOnBoardingScreen: () => FeatureOnBoardingScreen,
  NotifyMeScreen: () => NotifyMeScreen,
  USPWalkThroughScreen: () => USPWalkThroughScreen,
} satisfies AreaScreens;
