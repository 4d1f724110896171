import type { AreaScreens } from '../AreaScreens';
import { DeliveryAndReturnScreen } from './information/DeliveryAndReturnScreen';
import { DeliveryAreasScreen } from './information/DeliveryAreasScreen';
import { ShippingScreen } from './ShippingScreen';

export const shippingScreens: AreaScreens = {
  DeliveryAndReturnScreen: () => DeliveryAndReturnScreen,
  DeliveryAreasScreen: () => DeliveryAreasScreen,
  ShippingScreen: () => ShippingScreen,
};
