import { watcher } from '../workflow';

export const watchGetReferralData = watcher();
