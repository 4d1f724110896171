import type { AreaScreens } from '../AreaScreens';
import { SearchScreen } from './landing/SearchScreen';
import { ProductSearchScreen } from './listing/ProductSearchScreen';
import { NoSearchResultsScreen } from './noResults/NoSearchResultsScreen';
import { CategoryFilterScreen } from './refine/CategoryFilterScreen';
import { RefineScreen } from './refine/RefineScreen';
import { RefineSelectionScreen } from './refine/RefineSelectionScreen';

export const searchScreens = {
  SearchScreen: () => SearchScreen,
  NoSearchResultsScreen: () => NoSearchResultsScreen,
  ProductSearchScreen: () => ProductSearchScreen,
  RefineScreen: () => RefineScreen,
  RefineSelectionScreen: () => RefineSelectionScreen,
  CategoryFilterScreen: () => CategoryFilterScreen,
} satisfies AreaScreens;
