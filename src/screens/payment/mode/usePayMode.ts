import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { ask } from '#/features/ask';
import { CartActions } from '#/features/cart/CartActions';
import { CartSelector } from '#/features/cart/CartSelector';
import type { CartState } from '#/features/cart/CartState';
import { longestHold } from '#/features/cart/longestHold';
import { useModel } from '#/features/modelSelector';
import type { Callback } from '#/features/Outcome';
import type { CardPaymentInfo } from '#/features/payment/models/CardPaymentInfo';
import { isCardMode } from '#/features/payment/paymentModes';
import type { Bill } from '../bill/useBill';
import { paymentEvents } from '../paymentEvents';
import { instalmentChoice } from './instalmentChoice';
import { payModeRules } from './payModeRules';
import { createSecurityCode } from './SecurityCode';

const typingPause = 100;

/** What the shopper has entered. The mode itself is the backend's. */
export interface Entered {
  readonly bank: string;
  readonly wallet: string;
  /** The first digits of a new card, which keeps its discount when it is chosen again. */
  readonly bin?: number;
  /** Of the card's bank; none until a row is tapped. */
  readonly planCode?: string;
  /** The total's footnote for a plan that was chosen in the card form. */
  readonly emiDescription: string;
}

export type PayMode = ReturnType<typeof usePayMode>;

/** Choosing the way to pay, and what belongs to it. */
export function usePayMode(bill: Bill, currency: string, onChange: () => void) {
  const { billing, ids, cardId } = bill;
  const dispatch = useDispatch();
  const store = useStore<{ cart: CartState }>();
  const details = useModel(CartSelector.getEMIInstallmentDetails);
  const issuerCode = useSelector(CartSelector.getEmiBankIssuerCode);
  const [entered, setEntered] = useState<Entered>({ bank: '', wallet: '', emiDescription: '' });
  const [cvv] = useState(createSecurityCode);
  const enter = (values: Partial<Entered>) => setEntered((before) => ({ ...before, ...values }));
  const typing = useRef<ReturnType<typeof setTimeout>>(undefined);

  async function change(payMode: string, card?: CardPaymentInfo): Promise<void> {
    if (!bill.cart || !payMode) return;
    dispatch(paymentEvents.modeChosen(payMode));
    clearTimeout(typing.current);
    onChange();
    // A card keeps its plan and code when it is asked for again, and until the backend has taken what replaces it. That
    // may be later, where the first answer is lost.
    let isReplacing = card?.id !== cardId;
    function onTaken(): void {
      if (!isReplacing) return;
      isReplacing = false;
      cvv.enter('');
      // That of a card which is being typed waits with its form.
      if (card || !entered.bin) enter({ planCode: undefined });
    }
    const newCardBin = isCardMode(payMode) ? entered.bin : undefined;
    const way = { payMode, cardId: card?.id, bin: card ? card.cardBinNumber : newCardBin, onTaken };
    const outcome = await bill.choose(way);
    // The new number may be what is refused. Another one can only be typed where its form shows.
    if (!card && way.bin && outcome?.isRefusal) await bill.choose({ ...way, bin: undefined });
    if (!outcome || outcome.status || !outcome.message) return;
    AlertHelper.inform('', outcome.message);
    AlertHelper.error({ title: '', message: outcome.message });
  }
  const tapped = useSingleRun(change);

  const mode = billing?.selectedPayMode ?? '';
  const card = billing && payModeRules.savedCard(billing, mode, cardId);
  const preselect = useEffectEvent(() => change(mode, card).catch(() => undefined));
  useEffect(() => {
    preselect();
    return () => clearTimeout(typing.current);
  }, []);

  async function askForPromotion(cardBinNumber: number): Promise<void> {
    const request = (onCallback: Callback) =>
      CartActions.cardBinPromotion({ ...ids, cardBinNumber, onCallback });
    // One that is given up is no failure: the way to pay is asked for again, which tells the same.
    const outcome = await bill.change(() => ask(dispatch, request, longestHold).catch(() => undefined));
    if (outcome?.status === false) AlertHelper.error({ title: '', message: outcome.message });
  }

  // A promo code or a donation brings a new total, but no new monthly amounts. Nor has the way to pay been asked for
  // while nothing was due.
  const total = bill.cart?.totalPrice.known;
  const planned = useRef({ details, total });
  const replan = useEffectEvent(bill.doubt);
  useEffect(() => {
    const before = planned.current;
    planned.current = { details, total: total ?? before.total };
    const isOutdated = before.total === 0 || (!!details && details === before.details);
    if (isOutdated && total !== undefined && total !== before.total) replan();
  }, [details, total]);

  const plan = instalmentChoice({ billing, details, issuerCode, currency }, entered.planCode);
  return {
    ...entered,
    // One that the order does not carry is not the chosen one.
    planCode: plan.planCode,
    cardId,
    cvv,
    mode,
    card,
    instalments: details,
    /** The tapped plan by the newest answer, which may not be drawn yet. */
    planNow() {
      const state = store.getState();
      const offer = {
        billing: bill.current(),
        details: CartSelector.getEMIInstallmentDetails(state),
        issuerCode: CartSelector.getEmiBankIssuerCode(state),
        currency,
      };
      return instalmentChoice(offer, entered.planCode);
    },
    totalDescription: plan.description || entered.emiDescription,
    isBusy: tapped.isBusy,
    choose: tapped.run,
    enter,
    /** The first digits of a new card, or none: its bank may give a discount, or instalments. */
    binTyped(digits: string): void {
      const bin = Number(digits);
      clearTimeout(typing.current);
      bill.cardTyped(bin);
      enter({ bin, planCode: undefined });
      typing.current = setTimeout(() => askForPromotion(bin), typingPause);
    },
  };
}
