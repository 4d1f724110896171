import { watcher } from '../workflow';

export const watchCart = watcher();
