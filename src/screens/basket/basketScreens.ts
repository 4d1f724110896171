import type { AreaScreens } from '../AreaScreens';
import { PreCheckoutScreen } from './added/PreCheckoutScreen';
import { BasketScreen } from './BasketScreen';

export const basketScreens: AreaScreens = {
  BasketScreen: () => BasketScreen,
  PreCheckoutScreen: () => PreCheckoutScreen,
};
