import type { JsonRecord } from '#/utils/ObjectMapper';

const loaders = {
  addToCart: false,
  addProductsToCart: false,
  basketItems: false,
  billing: false,
  cart: false,
  payMode: false,
  shipping: false,
  voucher: false,
  deleteVoucher: false,
  vprtGetSlots: false,
  giftCard: false,
  deliveryEstimate: false,
  charityDonation: false,
};

const error = {
  addToCart: '',
  addProductsToCart: '',
  basketItems: '',
  billing: '',
  cart: '',
  payMode: '',
  shipping: '',
  voucher: '',
  deleteVoucher: '',
  vprtGetSlots: '',
  giftCard: '',
  deliveryEstimate: '',
  charityDonationDetails: '',
};

/** What the basket and the steps of checkout know: JSON records. */
export interface CartState {
  /** The basket as its screen shows it. */
  readonly basketItems: JsonRecord | null;
  /** The basket last created, fetched, merged or paid from the wallet. */
  readonly cart: JsonRecord | null;
  readonly billing: JsonRecord | null;
  /** Of the whole basket, or of the one product that is bought right away. */
  readonly shipping: JsonRecord | null;
  readonly deliveryEstimate: JsonRecord | null;
  readonly charityDonationDetails: JsonRecord | null;
  /** How many checkouts have begun: an answer to an earlier one finds its screens closed. */
  readonly checkouts: number;
  readonly loaders: { readonly [O in keyof typeof loaders]: boolean };
  readonly error: { readonly [O in keyof typeof error]: string };
}

export const initialCartState: CartState = {
  basketItems: null,
  cart: null,
  billing: null,
  shipping: null,
  deliveryEstimate: null,
  charityDonationDetails: null,
  checkouts: 0,
  loaders,
  error,
};
