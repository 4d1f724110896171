import type { Ref } from 'react';
import type { XmlRecord } from '#/features/payment/gateway/readXml';

export interface CardFormHandle {
  /** Ends with `onSubmitSuccess`, or when there is no card to be had from the form. */
  submit(): Promise<void>;
}

export interface CardFormProps {
  ref?: Ref<CardFormHandle>;
  /** The card is for the basket that is being paid. */
  isFromCheckOut?: boolean;
  /** The form has no button of its own: its host sends it. */
  isOnPaymentScreen?: boolean;
  /** After a time out of sight it has kept what was typed, and asks only for the security code again. */
  isShown?: boolean;
  /** The host's spinner lies over it. */
  isCovered?: boolean;
  /** Bank and plan of instalments are chosen too. */
  isEmi?: boolean;
  /** The gateway has taken the card. The form stays busy until this ends, and shows its failure. */
  onSubmitSuccess(result: XmlRecord, cvv: string): void | Promise<void>;
  onLoading(isLoading: boolean): void;
  /** The number's first six digits whenever they are new, and nothing when the field is emptied. */
  onCallBinPromotion?(bin: string): void;
  /** What the chosen plan means for the total; empty without one. */
  onUpdateTotalDescription?(text: string): void;
}
