import { watcher } from '../workflow';
import { accountWorkflow } from './accountWorkflow';
import { buyAgainWorkflow } from './buyAgainWorkflow';
import { profileWorkflow } from './profileWorkflow';
import { signInWorkflow } from './signInWorkflow';

/** Carries out what the shopper's account is asked for. */
export const watchUser = watcher(...signInWorkflow, ...profileWorkflow, ...accountWorkflow, buyAgainWorkflow);
