import type { AreaScreens } from '../AreaScreens';
import { ProductSearchScreen } from './listing/ProductSearchScreen';
import { CategoryFilterScreen } from './refine/CategoryFilterScreen';
import { RefineScreen } from './refine/RefineScreen';
import { RefineSelectionScreen } from './refine/RefineSelectionScreen';

export const searchScreens: AreaScreens = {
  ProductSearchScreen: () => ProductSearchScreen,
  RefineScreen: () => RefineScreen,
  RefineSelectionScreen: () => RefineSelectionScreen,
  CategoryFilterScreen: () => CategoryFilterScreen,
};
