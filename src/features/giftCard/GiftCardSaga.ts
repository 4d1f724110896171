import { watcher } from '../workflow';

export const watchGiftCard = watcher();
