import type { AreaScreens } from '../AreaScreens';
import { FavouritesScreen } from './FavouritesScreen';

export const favouritesScreens: AreaScreens = {
  FavouritesScreen: () => FavouritesScreen,
};
