import type { AreaScreens } from '../AreaScreens';

export const storesScreens: AreaScreens = {};
