import { watcher } from '../workflow';
import { accountWorkflow } from './accountWorkflow';
import { profileWorkflow } from './profileWorkflow';
import { signInWorkflow } from './signInWorkflow';

/** Carries out what the shopper's account is asked for. */
export const watchUser = watcher(...signInWorkflow, ...profileWorkflow, ...accountWorkflow);
