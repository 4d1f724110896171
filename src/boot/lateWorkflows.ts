import { late } from '#/utils/late';

export const lateWorkflows = late(() => import('./rootSaga'));
