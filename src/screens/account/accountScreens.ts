import type { AreaScreens } from '../AreaScreens';

export const accountScreens: AreaScreens = {};
