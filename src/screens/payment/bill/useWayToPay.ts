import { useRef, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { ask } from '#/features/ask';
import { CartActions } from '#/features/cart/CartActions';
import type { PayModeOutcome } from '#/features/cart/CartRequests';
import { CartSelector } from '#/features/cart/CartSelector';
import type { CartState } from '#/features/cart/CartState';

/** A way to pay, with what the backend has to know of its card. */
export interface WayToPay {
  readonly payMode: string;
  /** None for a card that is being typed. */
  readonly cardId?: string;
  /** The card's first digits: its bank may give a discount. */
  readonly bin?: number;
}

/** The way to pay that was chosen last. What the backend says to it is the bill. */
export function useWayToPay() {
  const dispatch = useDispatch();
  const store = useStore<{ cart: CartState }>();
  const billing = () => CartSelector.getBillingDetails(store.getState());
  const [cardId, setCardId] = useState(() => billing()?.selectedPaymentInfo ?? '');
  const chosen = useRef<WayToPay>({ payMode: '' });
  const ofBill = () => billing()?.selectedPayMode || billing()?.cart?.paymentMode?.code || '';

  return {
    cardId,
    setCardId,
    isChosen: () => !!chosen.current.payMode,
    isKnown: () => !!(chosen.current.payMode || ofBill()),
    /** A card's first digits as they are typed; 0 for none. */
    typed(bin: number): void {
      chosen.current = { payMode: ofBill(), bin };
    },
    /** Asks for this way, or once more for the one chosen last. */
    async request(wanted = chosen.current): Promise<PayModeOutcome | undefined> {
      const before = chosen.current;
      const cart = billing()?.cart;
      const isDue = (cart?.totalPrice.value ?? 0) > 0;
      const own = ofBill();
      // Without an amount the bill has a way of its own. The shopper's waits until something is due again.
      const way = isDue || !own || wanted.payMode === own ? wanted : { payMode: own };
      const payMode = way.payMode || own;
      if (!cart || !payMode) return undefined;
      if (isDue) chosen.current = way;
      const outcome = await ask<PayModeOutcome>(dispatch, (onCallback) =>
        CartActions.changePayMode({
          cartId: cart.code,
          guid: cart.guid,
          payMode,
          cardBinNumber: way.bin ? String(way.bin) : undefined,
          onCallback,
        }),
      );
      // Only now: the total belongs to the card that the backend has taken.
      if (outcome?.status && way.cardId) setCardId(way.cardId);
      // What the bill shows counts again.
      if (outcome?.isRefusal && isDue && chosen.current === way)
        chosen.current = before.payMode === ofBill() ? before : { payMode: '' };
      return outcome;
    },
  };
}
