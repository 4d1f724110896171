import type { FastifyRequest } from 'fastify';
import type { Cart } from '../cart/Cart';
import { cartAnswer } from '../cart/cartAnswer';
import { customers } from '../customers';
import { cash } from '../payment/Payment';
import { cardAnswer } from '../services/cards';
import { comesNextDay, usualDays } from '../shipping/deliveryTime';
import { handoverAnswer } from '../shipping/handoverAnswer';
import { largeItems } from '../shipping/largeItems';
import { dayInWords, reservedDayAnswer } from '../shipping/slotAnswers';
import type { SandboxState } from '../state';
import { originOf } from '../storefront';
import { timestamp } from '../time';
import { anonymous } from '../tokens';
import { viewerOf } from '../viewerOf';
import { orderBook } from './orderBook';
import type { PlacedOrder } from './PlacedOrder';
import { standingOf } from './standingOf';

function slotsOf({ cart }: PlacedOrder) {
  const reserved = cart.handover?.kind === 'home' && cart.handover.slot;
  if (!reserved) return [];
  const { slot } = reservedDayAnswer(reserved, cart.country);
  const value = {
    deliverySlotdate: dayInWords(reserved.date),
    deliverySlotStartTime: slot.startTime,
    deliverySlotEndTime: slot.endTime,
    isExpress: reserved.isExpress,
  };
  return [{ key: largeItems.brandOf(cart), value }];
}

const recipientOf = ({ handover, sender }: Cart) =>
  handover?.kind === 'home'
    ? handover.address.firstName
    : (handover?.contact.customerName ?? sender?.firstName);

/** An order as the backend tells it: all that its cart told, and what came with the placing. */
export function orderAnswer(order: PlacedOrder, request: FastifyRequest, state: SandboxState) {
  const { cart, bill, card, email, storefront } = order;
  const { language } = request.call;
  const ordered = cartAnswer(cart, viewerOf(request), state, bill);
  const handover = handoverAnswer(cart, request, state);
  const isGuest = cart.owner === anonymous;
  const account = state.part(customers).find(email);
  const name = account && !isGuest ? `${account.firstName} ${account.lastName}` : recipientOf(cart);
  const store = 'collectionPoint' in handover ? handover.collectionPoint : undefined;
  const earlier = state.part(orderBook).all.filter((it) => it.email === email && it.code < order.code);
  return {
    ...ordered,
    ...handover,
    code: order.code,
    entries: ordered.entries.map((entry) => ({ ...entry, deliveryPointOfService: store })),
    created: timestamp(order.placed),
    ...standingOf(order, language, state),
    site: storefront.site,
    store: storefront.site,
    calculated: true,
    net: false,
    totalItems: cart.lines.length,
    totalTax: bill.money.price(0),
    totalGiftCardDiscount: bill.money.price(bill.giftCards.reduce((sum, { taken }) => sum + taken, 0)),
    paymentPromotionDiscount: bill.money.price(bill.cardDiscount),
    paymentInfo: card ? cardAnswer(card, cart, language, state) : { walletName: order.provider },
    isCod: bill.total > 0 && cart.payment?.mode === cash,
    isOtpRequiredForOrder: order.awaitsCode,
    cancelEligible: true,
    returnsEligible: false,

    emailId: email,
    user: { uid: email, name, firstName: account?.firstName, lastName: account?.lastName },
    guestCustomer: isGuest,
    registerFormFlag: isGuest && !account,
    newCustomerOverall: String(earlier.length === 0),
    newCustomerForSite: String(!earlier.some((it) => it.storefront.site === storefront.site)),
    loyaltyMemberData: bill.loyalty.account,

    clickCollect: handover.isClickCollect,
    isCollectionOrder: handover.isClickCollect,
    applePassUrl: store && `${originOf(request)}/passes/${order.code}.pkpass`,
    ...(!comesNextDay(cart, state) && {
      [cart.country === 'in' ? 'pincodeDeliveryEstimate' : 'regionDeliveryEstimate']: usualDays,
    }),
    customerReservedSlot: slotsOf(order),
  };
}
