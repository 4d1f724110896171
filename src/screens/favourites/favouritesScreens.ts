import type { AreaScreens } from '../AreaScreens';
import { FavouritesScreen } from './FavouritesScreen';

export const favouritesScreens = {
  FavouritesScreen: () => FavouritesScreen,
} satisfies AreaScreens;
