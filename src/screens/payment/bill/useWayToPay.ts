import { useRef, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { ask } from '#/features/ask';
import { CartActions } from '#/features/cart/CartActions';
import type { PayModeOutcome } from '#/features/cart/CartRequests';
import { CartSelector } from '#/features/cart/CartSelector';
import type { CartState } from '#/features/cart/CartState';
import { paymentModes } from '#/features/payment/paymentModes';
import { payModeRules } from '../mode/payModeRules';

/** A way to pay, with what the backend has to know of its card. */
export interface WayToPay {
  readonly payMode: string;
  /** None for a card that is being typed. */
  readonly cardId?: string;
  /** The card's first digits: its bank may give a discount. */
  readonly bin?: number;
  /** At each answer that takes it. */
  readonly onTaken?: () => void;
}

/** The way to pay that was chosen last. What the backend says to it is the bill. */
export function useWayToPay() {
  const dispatch = useDispatch();
  const store = useStore<{ cart: CartState }>();
  const billing = () => CartSelector.getBillingDetails(store.getState());
  const [cardId, setCardId] = useState(() => billing()?.selectedPaymentInfo ?? '');
  const chosen = useRef<WayToPay>({ payMode: '' });
  /** The choice before one that has brought no answer yet. */
  const earlier = useRef<WayToPay>(undefined);

  function ofBill(): string {
    const bill = billing();
    const { cart } = bill ?? {};
    const mode = bill?.selectedPayMode || cart?.paymentMode?.code || '';
    // What stood for credit or points may stay when they are taken off.
    const pays =
      mode !== paymentModes.ZERO_COST || !cart?.totalPrice.value || cart.totalWalletRedeemAmount.value;
    const first = bill?.availablePaymentModes.find(({ code }) => code === bill.selectedMOP);
    return pays || !first ? mode : first.code;
  }

  /** The bill's own way, with the card that is selected in it. */
  function shown(): WayToPay {
    const bill = billing();
    const payMode = ofBill();
    const card = bill && payModeRules.savedCard(bill, payMode, cardId);
    return { payMode, cardId: card?.id, bin: card?.cardBinNumber };
  }

  async function send(way: WayToPay): Promise<PayModeOutcome | undefined> {
    const { payMode, bin, cardId: card } = way;
    const cart = billing()?.cart;
    if (!cart || !payMode) return undefined;
    const outcome = await ask<PayModeOutcome>(dispatch, (onCallback) =>
      CartActions.changePayMode({
        cartId: cart.code,
        guid: cart.guid,
        payMode,
        cardBinNumber: bin ? String(bin) : undefined,
        onCallback,
      }),
    );
    // Only now: the total belongs to the card that the backend has taken.
    if (outcome?.status && card) setCardId(card);
    if (outcome?.status) way.onTaken?.();
    return outcome;
  }

  return {
    cardId,
    setCardId,
    isKnown: () => !!(chosen.current.payMode || ofBill()),
    /** A card's first digits as they are typed; 0 for none. */
    typed(bin: number): void {
      chosen.current = { payMode: ofBill(), bin };
      earlier.current = undefined;
    },
    /** Asks for this way, or once more for the one chosen last. */
    async request(wanted = chosen.current): Promise<PayModeOutcome | undefined> {
      const before = chosen.current;
      const cart = billing()?.cart;
      const own = shown();
      const isDue = cart?.totalPrice.known !== 0;
      // Without an amount the bill has a way of its own. The shopper's waits until something is due again, unless their
      // card's discount is a part of what leaves nothing due.
      const isFreeByCard = !isDue && !!wanted.bin && cart.cardDiscount.value > 0;
      const hasOwn = !isDue && !!own.payMode && own.payMode !== wanted.payMode;
      const way = wanted.payMode && (isFreeByCard || !hasOwn) ? wanted : own;
      if (isDue && cart && way.payMode) chosen.current = wanted;
      const outcome = await send(way);
      if (isFreeByCard && hasOwn && outcome?.isRefusal && !outcome.isGone) return send(own);
      const last = earlier.current ?? before;
      earlier.current = undefined;
      if (outcome?.status || chosen.current !== wanted) return outcome;
      // What the bill shows counts again.
      if (outcome?.isRefusal && isDue) chosen.current = last.payMode === ofBill() ? last : { payMode: '' };
      // It is asked for once more. Without an answer then, the choice before it holds.
      else if (wanted === before) chosen.current = last;
      else earlier.current = last;
      return outcome;
    },
  };
}
