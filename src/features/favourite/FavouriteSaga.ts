import { watcher } from '../workflow';

export const watchFavourite = watcher();
