import { watcher } from '../workflow';

export const watchSubscriptions = watcher();
