import type { AreaScreens } from '../AreaScreens';

export const productScreens: AreaScreens = {};
