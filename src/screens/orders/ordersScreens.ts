import type { AreaScreens } from '../AreaScreens';

export const ordersScreens: AreaScreens = {};
