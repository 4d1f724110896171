export interface OrderDetailsParams {
  readonly orderId: string;
  /** The courier's page, which a notification brings along. */
  readonly trackingUrl?: string;
}
