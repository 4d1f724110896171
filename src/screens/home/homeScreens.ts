import type { AreaScreens } from '../AreaScreens';
import { DepartmentListingScreen } from './departments/DepartmentListingScreen';
import { DepartmentScreen } from './departments/DepartmentScreen';
import { MoreScreen } from './departments/MoreScreen';
import { HomeScreen } from './home/HomeScreen';
import { ConceptLandingScreen } from './landing/ConceptLandingScreen';
import { InHouseLandingScreen } from './landing/InHouseLandingScreen';
import { OffersScreen } from './offers/OffersScreen';
import { ShopMoreBrandsScreen } from './shop/ShopMoreBrandsScreen';
import { ShopScreen } from './shop/ShopScreen';

export const homeScreens = {
  ConceptLandingScreen: () => ConceptLandingScreen,
  DepartmentListingScreen: () => DepartmentListingScreen,
  DepartmentScreen: () => DepartmentScreen,
  HomeScreen: () => HomeScreen,
  InHouseLandingScreen: () => InHouseLandingScreen,
  MoreScreen: () => MoreScreen,
  OffersScreen: () => OffersScreen,
  ShopMoreBrandsScreen: () => ShopMoreBrandsScreen,
  ShopScreen: () => ShopScreen,
} satisfies AreaScreens;
