import type { AreaScreens } from '../AreaScreens';

export const giftCardsScreens: AreaScreens = {};
