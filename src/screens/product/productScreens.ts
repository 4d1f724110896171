import type { AreaScreens } from '../AreaScreens';
import { ProductDetailsScreen } from './ProductDetailsScreen';

export const productScreens: AreaScreens = {
  ProductDetailsScreen: () => ProductDetailsScreen,
};
