import { watcher } from '../workflow';
import { placeOrderWorkflow } from './placeOrderWorkflow';

export const watchOrder = watcher(placeOrderWorkflow);
