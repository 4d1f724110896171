import { watcher } from '../workflow';

export const watchSearch = watcher();
