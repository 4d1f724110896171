import type { JsonRecord } from '#/utils/ObjectMapper';

const loaders = {
  giftCardProduct: false,
  cart: false,
  denominations: false,
  giftCards: false,
  addGiftCard: false,
  updateGiftCard: false,
  deleteGiftCard: false,
};
type Operation = keyof typeof loaders;

const error: { readonly [O in Operation]: string } = {
  giftCardProduct: '',
  cart: '',
  denominations: '',
  giftCards: '',
  addGiftCard: '',
  updateGiftCard: '',
  deleteGiftCard: '',
};

/** One purchase of e-gift cards. Its basket is known here alone and never taken up again. */
export interface GiftCardState {
  readonly giftCardProduct: JsonRecord | null;
  readonly cart: JsonRecord | null;
  readonly denominations: JsonRecord | null;
  readonly giftCards: JsonRecord | null;
  /** The shopper was asked to sign in once. */
  readonly shownLoginInFlow: boolean;
  readonly error: { readonly [O in Operation]: string };
  readonly loaders: { readonly [O in Operation]: boolean };
}

export const initialGiftCardState: GiftCardState = {
  giftCardProduct: null,
  cart: null,
  denominations: null,
  giftCards: null,
  shownLoginInFlow: false,
  error,
  loaders,
};
