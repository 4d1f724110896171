export const BottomFunnelMessagePage = {
  paymentPage: 'paymentPage',
  basketPage: 'basketPage',
  shippingPage: 'shippingPage',
} as const;

export type BottomFunnelMessagePage = keyof typeof BottomFunnelMessagePage;
