import type { HandOff } from '#/features/shipping/HandOff';
import type { OrderConfirmationParams } from './confirmation/OrderConfirmationParams';

/** The billing details lie in the store already. A gift card's purchase hands over its `address` only. */
export interface PaymentParams extends OrderConfirmationParams, Partial<HandOff> {}
