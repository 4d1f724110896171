import type { AreaScreens } from '../AreaScreens';

export const searchScreens: AreaScreens = {};
