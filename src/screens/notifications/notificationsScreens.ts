import type { AreaScreens } from '../AreaScreens';

export const notificationsScreens: AreaScreens = {};
