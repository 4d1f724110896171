import type { AreaScreens } from '../AreaScreens';
import { ProductDetailsScreen } from './ProductDetailsScreen';

export const productScreens = {
  ProductDetailsScreen: () => ProductDetailsScreen,
} satisfies AreaScreens;
