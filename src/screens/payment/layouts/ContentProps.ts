import type { Cart } from '#/features/cart/models/Cart';
import type { BillingDetails } from '#/features/payment/models/BillingDetails';
import type { Address } from '#/models/Address';
import type { Payment } from '../usePayment';

/** The step is drawn once all of these are there. */
export interface ContentProps {
  payment: Payment;
  billing: BillingDetails;
  cart: Cart;
  address: Address;
}
