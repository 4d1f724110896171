import type { AreaScreens } from '../AreaScreens';

export const paymentScreens: AreaScreens = {};
