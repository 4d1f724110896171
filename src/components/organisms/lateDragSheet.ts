import { late } from '#/utils/late';

/** Gestures and their motion weigh half as much as all areas together. An area that draws the sheet needs this. */
export const lateDragSheet = late(() => import('./dragSheetCode'));
