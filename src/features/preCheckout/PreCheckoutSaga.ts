import { watcher } from '../workflow';

export const watchGetPreCheckoutBasketData = watcher();
