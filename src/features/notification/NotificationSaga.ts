import { watcher } from '../workflow';

export const watchNotifications = watcher();
