import type { AreaScreens } from '../AreaScreens';
import { ClickCollectDefaultStoresScreen } from './collect/ClickCollectDefaultStoresScreen';
import { ClickCollectStoreSelectionScreen } from './collect/ClickCollectStoreSelectionScreen';
import { StoreMapSearchScreen } from './collect/StoreMapSearchScreen';
import { StoreSearchScreen } from './collect/StoreSearchScreen';
import { DeliveryAndReturnScreen } from './information/DeliveryAndReturnScreen';
import { DeliveryAreasScreen } from './information/DeliveryAreasScreen';
import { FodelPlacesListScreen } from './pickUp/FodelPlacesListScreen';
import { FodelStoreDetailsScreen } from './pickUp/FodelStoreDetailsScreen';
import { FodelStoresListScreen } from './pickUp/FodelStoresListScreen';
import { ShippingScreen } from './ShippingScreen';

export const shippingScreens = {
  DeliveryAndReturnScreen: () => DeliveryAndReturnScreen,
  DeliveryAreasScreen: () => DeliveryAreasScreen,
  ClickCollectDefaultStoresScreen: () => ClickCollectDefaultStoresScreen,
  ClickCollectStoreSelectionScreen: () => ClickCollectStoreSelectionScreen,
  StoreMapSearchScreen: () => StoreMapSearchScreen,
  StoreSearchScreen: () => StoreSearchScreen,
  FodelPlacesListScreen: () => FodelPlacesListScreen,
  FodelStoreDetailsScreen: () => FodelStoreDetailsScreen,
  FodelStoresListScreen: () => FodelStoresListScreen,
  ShippingScreen: () => ShippingScreen,
} satisfies AreaScreens;
