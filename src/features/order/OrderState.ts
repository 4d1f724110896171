import type { JsonRecord } from '#/utils/ObjectMapper';

interface Errors {
  readonly orderHistory: string | null;
  readonly placeOrder: string | null;
  readonly orderDetails: string | null;
  readonly ratingCategories: string | null;
}

export interface OrderState {
  readonly orderHistory?: JsonRecord;
  /** The answer to the last order placed. */
  readonly order: JsonRecord | null;
  /** The code of the last basket for which an order went out. */
  readonly sentCart: string;
  /** The order on the screen. */
  readonly orderDetails: JsonRecord | null;
  readonly ratingCategories: JsonRecord | null;
  readonly loaders: { readonly [O in keyof Errors | 'cancelReturn' | 'resendGiftCard']: boolean };
  readonly error: Errors;
  readonly empty: { readonly orderHistory: boolean };
}

export const initialOrderState: OrderState = {
  orderHistory: undefined,
  order: null,
  sentCart: '',
  orderDetails: null,
  ratingCategories: null,
  loaders: {
    orderHistory: false,
    placeOrder: false,
    orderDetails: false,
    cancelReturn: false,
    ratingCategories: false,
    resendGiftCard: false,
  },
  error: { orderHistory: null, placeOrder: null, orderDetails: null, ratingCategories: null },
  empty: { orderHistory: false },
};
