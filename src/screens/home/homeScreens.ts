import type { AreaScreens } from '../AreaScreens';

export const homeScreens: AreaScreens = {};
