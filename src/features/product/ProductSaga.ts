import { watcher } from '../workflow';

export const watchGetProductData = watcher();
