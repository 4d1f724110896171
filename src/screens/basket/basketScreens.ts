import type { AreaScreens } from '../AreaScreens';
import { BasketScreen } from './BasketScreen';

export const basketScreens: AreaScreens = {
  BasketScreen: () => BasketScreen,
};
