import type { AreaScreens } from '../AreaScreens';

export const favouritesScreens: AreaScreens = {};
