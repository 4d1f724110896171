import { watcher } from '../workflow';

export const watchRecommendations = watcher();
