import type { AreaScreens } from '../AreaScreens';

export const shippingScreens: AreaScreens = {};
