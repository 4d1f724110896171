import { watcher } from '../workflow';

export const watchOrder = watcher();
