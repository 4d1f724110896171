import type { EGiftCard, Sender } from '../giftCards/EGiftCard';
import type { Payment } from '../payment/Payment';
import type { Handover } from '../shipping/Handover';
import type { GiftCard } from './offers';

export interface Line {
  /** Of a size, or of a colour that has no sizes. */
  readonly code: string;
  quantity: number;
}

export interface Cart {
  readonly code: string;
  readonly guid: string;
  /** The customer's id or "anonymous". */
  readonly owner: string;
  readonly country: string;
  /** A line's place is its entry number: when one goes, those behind it are renumbered. */
  lines: Line[];
  promoCodes: string[];
  giftCards: GiftCard[];
  points: number;
  /** In the country's money. */
  donation: number;
  /** Made for one product that is bought right away; the basket stays as it is. */
  readonly isDirect?: boolean;
  /** Only in a basket of e-gift cards, which has no lines, and a sender in place of a handover. */
  readonly eGiftCards?: EGiftCard[];
  sender?: Sender;
  handover?: Handover;
  payment?: Payment;
}
