import { watcher } from '../workflow';

export const watchLoyalty = watcher();
