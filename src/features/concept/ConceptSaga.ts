import { watcher } from '../workflow';

export const watchConcept = watcher();
