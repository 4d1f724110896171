import type { GiftCardEntry } from '#/models/GiftCardEntry';

export interface AddGiftCardParams {
  /** The product whose amounts are offered. */
  readonly productCode: string;
  /** The card opens a new basket; a guest is asked to sign in first. */
  readonly isAddingFirstGiftCard?: boolean;
  /** The card to be edited. */
  readonly giftCardEntry?: GiftCardEntry;
  /** After a further card was added (true) or one was edited (false). */
  readonly onCallback?: (wasAdded: boolean) => void;
}
