import type { Bill } from '../cart/billOf';
import type { Cart } from '../cart/Cart';
import type { SavedCard } from '../services/cards';
import type { Storefront } from '../storefront';

export interface PlacedOrder {
  readonly code: string;
  readonly storefront: Storefront;
  readonly placed: Date;
  /** "ON_VALIDATION" while the bank has yet to answer. */
  status: string;
  /** As it was ordered: owner, guid, lines, handover and payment. */
  readonly cart: Cart;
  /** As it was reckoned then; credit and points have moved on since. */
  readonly bill: Bill;
  readonly card?: SavedCard;
  /** The bank or wallet that was chosen. */
  readonly provider?: string;
  readonly email: string;
  readonly mobileNumber: string;
  readonly wantsNewsletter?: boolean;
  /** A guest who pays cash confirms the order with a code. */
  awaitsCode: boolean;
}
