import { watcher } from '../workflow';

export const watchStoreLocator = watcher();
