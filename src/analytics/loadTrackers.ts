import { late } from '#/utils/late';

/** The trackers' code comes with the boot, not with the launch screen. */
export const loadTrackers = late(() => import('./trackers')).load;
