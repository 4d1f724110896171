import type { AreaScreens } from '../AreaScreens';
import { StoreLocationScreen } from './StoreLocationScreen';

export const storesScreens = { StoreLocationScreen: () => StoreLocationScreen } satisfies AreaScreens;
