import type { AreaScreens } from '../AreaScreens';

export const basketScreens: AreaScreens = {};
