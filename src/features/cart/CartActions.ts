import { withPayload } from '../actionCreators';
import type { Callback } from '../Outcome';
import { CartActionTypes } from './CartActionTypes';

const { GET_CART, CREATE } = CartActionTypes;

interface CartFetch {
  /** The basket's code. */
  readonly cartId: string;
  readonly guid?: string;
  readonly fields?: string;
  readonly onCallback?: Callback;
}
interface CartCreation {
  readonly onCallback?: Callback;
  /** Whether the customer signed in from the basket. */
  readonly basketLogin?: boolean;
}

export const CartActions = {
  getCart: withPayload<CartFetch>(GET_CART.FETCH_GET_CART),
  createCart: withPayload<CartCreation>(CREATE.CREATE_CART),
};
