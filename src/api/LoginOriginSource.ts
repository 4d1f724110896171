/** The screen that opened the sign-in. */
export const LoginOriginSource = {
  MY_ACCOUNT: 'MY_ACCOUNT',
  FAVOURITES: 'FAVOURITES',
  ADD_REVIEW: 'ADD_REVIEW',
  BASKET: 'BASKET',
  BUY_NOW: 'BUY_NOW',
  GIFT_CARD: 'GIFT_CARD',
  ORDER_CONFIRMATION: 'ORDER_CONFIRMATION',
  OTHER: 'OTHER',
} as const;

export type LoginOriginSource = (typeof LoginOriginSource)[keyof typeof LoginOriginSource];
