import type { FastifyRequest } from 'fastify';
import { billOf } from '../cart/billOf';
import type { Cart } from '../cart/Cart';
import { cartAnswer } from '../cart/cartAnswer';
import { validationOf } from '../cart/validationOf';
import { addressAnswer, addressBooks } from '../services/addresses';
import { cardAnswer, cardsOf } from '../services/cards';
import { handoverAnswer } from '../shipping/handoverAnswer';
import type { SandboxState } from '../state';
import { viewerOf } from '../viewerOf';
import { modeAnswers, netBanks, payWallets } from './modes';
import { cashFee } from './Payment';

/** The payment step begins with the customer's default card, and with the credit if the call asks for it. */
export function beginPayment(cart: Cart, { call }: FastifyRequest, state: SandboxState): void {
  const card = cardsOf(cart, state).find(({ isDefault }) => isDefault);
  cart.payment = {
    mode: card?.isDebit ? 'DEBIT_CARD' : 'CREDIT_CARD',
    cardId: card?.id,
    bin: card?.bin,
    usesCredit: call.input.walletSelected === 'true',
  };
}

/** The payment step of a cart whose delivery or collection is settled. */
export function billingAnswer(cart: Cart, request: FastifyRequest, state: SandboxState) {
  const { language } = request.call;
  const addresses = state.part(addressBooks)(cart.owner, cart.country);
  const bill = billOf(cart, state);
  const answer = cartAnswer(cart, viewerOf(request), state);
  const cards = cardsOf(cart, state).map((card) => cardAnswer(card, cart, language, state));
  return {
    cart: answer,
    cartValidationResponse: validationOf(cart, state),
    billingAddresses: addresses
      .filter(({ isBilling }) => isBilling)
      .map((address) => addressAnswer(address, cart.country, language)),
    ...handoverAnswer(cart, request, state),

    availablePaymentModes: modeAnswers(cart, bill, language),
    selectedMOP: cart.payment?.mode,
    selectedPaymentInfo: cart.payment?.cardId,
    creditCardPaymentInfos: cards.filter(({ debitCard }) => !debitCard),
    debitCardPaymentInfos: cards.filter(({ debitCard }) => debitCard),
    codPaymentCost: `${bill.money.written(bill.money.ofDirhams(cashFee))} `,
    installmentEligibleData: answer.installmentEligibleData,
    isAmountAvailableForGiftCardRedemption: answer.isAmountAvailableForGiftCardRedemption,
    ...(cart.country === 'in' && { supportedNetBanks: netBanks, supportedWallets: payWallets }),
  };
}
