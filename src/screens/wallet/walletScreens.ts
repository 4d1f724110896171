import type { AreaScreens } from '../AreaScreens';

export const walletScreens: AreaScreens = {};
