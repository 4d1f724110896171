import { watcher } from '../workflow';
import { orderWorkflow } from './orderWorkflow';
import { placeOrderWorkflow } from './placeOrderWorkflow';

export const watchOrder = watcher(placeOrderWorkflow, ...orderWorkflow);
