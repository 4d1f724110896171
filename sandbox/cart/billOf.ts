import { giftCardBook } from '../giftCards/giftCardBook';
import { loyaltyAccounts } from '../loyalty';
import { cash, cashFee, isCardMode, partnerCard } from '../payment/Payment';
import { creditOf } from '../services/wallet';
import { largeItems } from '../shipping/largeItems';
import type { SandboxState } from '../state';
import { sum } from '../sum';
import type { Cart } from './Cart';
import { Money } from './Money';
import { offerGroups } from './offerGroups';
import { delivery, orderPromotions, points, promoCodes } from './offers';

export type Bill = ReturnType<typeof billOf>;

/**
 * What a cart costs, in coins: the goods, less promotions and promo codes, plus delivery and donation, less
 * what points, gift cards and credit pay. Nothing takes off more than is left.
 */
export function billOf(cart: Cart, state: SandboxState) {
  const money = new Money(cart.country);
  const groups = offerGroups(cart);
  const shares = groups.flatMap((group) => group.shares);
  const goods = sum(shares, ({ total }) => total);

  const tiers = orderPromotions.map(({ from, amount }) => ({
    from: money.ofDirhams(from),
    amount: money.ofDirhams(amount),
  }));
  const reached = tiers.filter(({ from }) => goods >= from).at(-1);
  const withinReach = tiers.filter(({ from }) => goods < from && goods >= from / 2);
  const gifts = sum(cart.eGiftCards ?? [], ({ dirhams }) => money.ofDirhams(dirhams));
  const subTotal = goods - (reached?.amount ?? 0) + gifts;

  let due = subTotal;
  const takeOff = (amount: number): number => {
    const taken = Math.min(due, amount);
    due -= taken;
    return taken;
  };

  const vouchers = cart.promoCodes.flatMap((code) => {
    const offer = promoCodes.get(code);
    if (!offer) return [];
    const isValid = subTotal >= money.ofDirhams(offer.from ?? 0);
    const worth = money.ofDirhams(offer.amount ?? 0) + Math.round((subTotal * (offer.percent ?? 0)) / 100);
    return [{ code, offer, isValid, taken: isValid ? takeOff(worth) : 0 }];
  });

  const { payment } = cart;
  const isPartnerCard = goods > 0 && isCardMode(payment?.mode) && payment?.bin === partnerCard.bin;
  const cardDiscount = isPartnerCard ? takeOff(Math.round((due * partnerCard.percent) / 100)) : 0;

  const freeFrom = money.ofDirhams(delivery.freeFrom(cart.country));
  const isFree = goods === 0 || subTotal >= freeFrom || vouchers.some(({ offer }) => offer.freeShipping);
  const standardCost = isFree ? 0 : money.ofDirhams(delivery.charge);
  const { handover } = cart;
  const paysStandard = !handover || (handover.kind === 'home' && !largeItems.areAll(cart));
  const deliveryCost = (paysStandard ? standardCost : 0) + money.ofDirhams(handover?.charge ?? 0);
  const donation = goods === 0 ? 0 : money.of(cart.donation);
  due += deliveryCost + donation;

  const account = state.part(loyaltyAccounts)(cart.owner);
  const perPoint = money.ofDirhams(points.worth);
  const balance = account.pointsAvailable ?? 0;
  const most = Math.min(balance, Math.floor(due / perPoint));
  const redeemed = Math.min(cart.points, most);
  const loyalty = { account, perPoint, balance, most, redeemed, taken: takeOff(redeemed * perPoint) };

  const giftCards = cart.giftCards.map((card) => {
    const { balance } = state.part(giftCardBook).find(card.number) ?? card;
    return { card, taken: takeOff(money.ofDirhams(balance)) };
  });

  const creditBalance = money.of(creditOf(cart, state));
  const mostCredit = Math.min(creditBalance, due);
  const credit = {
    balance: creditBalance,
    most: mostCredit,
    taken: payment?.usesCredit ? takeOff(mostCredit) : 0,
  };
  const paymentCost = payment?.mode === cash && due > 0 ? money.ofDirhams(cashFee) : 0;

  return {
    money,
    groups,
    goods,
    reached,
    withinReach,
    subTotal,
    productDiscounts: sum(shares, ({ base }) => base) + gifts - subTotal,
    vouchers,
    freeFrom,
    standardCost,
    deliveryCost,
    donation,
    loyalty,
    giftCards,
    cardDiscount,
    credit,
    paymentCost,
    total: due + paymentCost,
  };
}
