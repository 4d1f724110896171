import type { BasketEntry } from './cartLinesOf';

/** What the engines read of an order. */
export interface PlacedOrder {
  readonly orderId: string;
  readonly guestCustomer: boolean;
  readonly entries: readonly BasketEntry[];
  readonly orderItems: readonly {
    readonly productCode: string;
    readonly price: string;
    readonly quantity: number;
  }[];
}
