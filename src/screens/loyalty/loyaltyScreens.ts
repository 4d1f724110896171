import type { AreaScreens } from '../AreaScreens';

export const loyaltyScreens: AreaScreens = {};
