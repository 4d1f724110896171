import type { AreaScreens } from '../AreaScreens';
import { PreCheckoutScreen } from './added/PreCheckoutScreen';
import { BasketScreen } from './BasketScreen';

export const basketScreens = {
  BasketScreen: () => BasketScreen,
  PreCheckoutScreen: () => PreCheckoutScreen,
} satisfies AreaScreens;
