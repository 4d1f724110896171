import { paymentImages } from '../deployment';
import { apiErrorMessages as gulfErrors } from '../shared/apiErrorMessages';
import { labelColors } from '../shared/badgeColors';
import { globalMessages as gulfMessages } from '../shared/globalMessages';
import type { TextTable } from '../shared/Text';

/** India's texts are English only; many are those of the Gulf storefronts. */
const english = (table: TextTable, keys: string[]) =>
  Object.fromEntries(keys.map((key) => [key, table[key].en]));
const wallet = (name: string) =>
  `${paymentImages.replace('payment', 'in/payment')}/wallets/mobile/${name}@3x.png`;

export const globalMessages = {
  ...english(gulfMessages(1, 2), [
    'billing_cod_secondpoint',
    'thankyouorder',
    'tvg.complete.collection',
    'tvg.complete.look',
    'thankyouveloraburntextone',
    'thankyouveloraburntexttwo',
    'thankyouveloraburntexttwoindia',
    'thankyouveloraearntexttwoindia',
    'thankyouveloraearntexttwo',
    'earntrtext',
    'linktraccount',
    'veloraearntext',
    'velorastitle',
    'guestlinkedearntext',
    'earntrnext',
    'createlinktrpassword',
    'vprtfurnituretextone',
    'vprtfurnituretexttwo',
    'vprtfurnituretextthree',
    'vprtfurnituretextfour',
    'vprtrestoforder',
    'nextbusinessday',
    'billingcodTitle',
    'billingcodthankstext',
    'billinghowitworks',
    'billingcalluspoint1',
    'billingcalluspoint2',
    'remembertokeepcash',
    'feedbacktitle',
    'feedbacksuccesstitle',
    'feedbackerror',
    'feedbackerrortitle',
    'emi_price_message_part1',
    'emi_price_message_part2',
    'emi_pdp_usp_message_part2',
  ]),
  billing_cod_firstpoint: '1. Once your order is complete, We will start processing it.',
  linkrewards: 'Link your Torvane Rewards',
  thankyoucod: "You'll get it within ",
  thankyouveloraearntextone: "You've also earned up to ",
  thankyoutvrburntext: ' using your Torvane Rewards points.',
  'tvg.giftcard.one.time.redemption': 'Your Gift Card is allowed to be redeem only once.',
  'tvg.giftcard.merchant.not.authorized': 'Your Gift Card is not supported.',
  'tvg.giftcard.client.handshake.field.empty':
    'We are unable to reach to the Gift Card Provider. Please try again later.',
  veloracreatelink: 'Create or link your Torvane Rewards account',
  youhaveearned: 'You have earned up to ',
  createlinkvelorapassword:
    'Just create a account and link your Torvane Rewards card. Get started by setting a password!',
  twotothreebusinessday: '<b>2-3 Business days</b>',
  mobikwik: wallet('mobikwik'),
  paytm: wallet('paytm'),
  jiomoney: wallet('jiomoney'),
  order_fulfillment: 'The order will be fulfilled by Torvane Online India Private Limited',
  reg_nooption_available:
    "We're sorry, the Android version you're using only supports payments by Cash on Delivery. Try updating to the latest version of Android to enjoy a better experience, or using a newer device to make your payment.",
  guest_nooption_available:
    "We're sorry, the Android version you're using only supports payments by Cash on Delivery. Try updating to the latest version of Android to enjoy a better experience, or continue with Cash on Delivery.",
  emi_pdp_usp_message_part1: 'Pay in easy installments on orders of ',
  emi_plans_message:
    'Available on listed bank credit cards. Pay easy monthly installments instead of lump-sum amount. Find suitable EMI option below and choose same option at payments step while placing the order.',
  emi_basket_usp_message: 'Congrats! You can pay for this order in easy installments. ',
};

export const apiErrorMessages = {
  ...english(gulfErrors, [
    'product.threshold.error.msg',
    'reservation.failure.code',
    'product.outofstock.error.msg',
    'product.discontinued.error.msg',
    'payment.mode.not.supported',
    'radodir.cvv.notfound',
    'radodir.radodir_ineligible',
    'radodir.freebundle.promotion.error',
    'DuplicateUidError',
    'pdp.product.notfound',
    'billingAddress.not.found',
    'billingAddress.region.not.found',
    'billingAddress.country.not.found',
    'cart.delivery.address.missing',
    'cart.delivery.mode.missing',
    'cart.generic.checkout.global.error',
    'payment.availability.missing',
    'cart.paymentinfo.missing',
    'cart.paymentmode.missing',
    'loyalty.not.enough.points',
    'loyalty.redeem.failed',
    'loyalty.card.is.not.ok.to.redeem',
    'loyalty.minimum.points.to.redeem',
    'cart.calculation.error',
    'cart.generic.global.error',
    'cart.validation.failed',
    'checkout.error.authorization.failed',
    'checkout.placeOrder.failed',
    'place.order.error.msg.generic',
    'No slot is available',
    'radodir.system.error',
    'InsufficientStockError',
    'voucher.cannot.be.redeemed',
    'loyalty.server.shutdown.orderplace',
    'tvg.giftcard.redeem.failed',
    'tvg.giftcard.card.expired',
    'tvg.giftcard.card.state.deactivate',
    'tvg.giftcard.card.not.activated',
    'tvg.giftcard.card.not.found',
    'tvg.giftcard.card.program.group.not.exists',
    'tvg.giftcard.amount.less.min.load.amount',
    'tvg.giftcard.amount.more.max.load.amount',
    'tvg.giftcard.invalid.amount.format',
    'tvg.giftcard.card.already.active',
    'tvg.giftcard.invalid.claim.code',
    'tvg.giftcard.redeem.amount.more.bill.amount',
    'tvg.giftcard.incorrect.bill.amount',
    'tvg.giftcard.amount.less.min.redeem.amount',
    'tvg.giftcard.amount.more.max.redeem.amount',
    'tvg.giftcard.insufficient.balance',
    'tvg.giftcard.amount.cancel.more.original.transaction.amount',
    'tvg.giftcard.cancel.all.transactions.before.issue.transaction',
    'tvg.giftcard.card.already.deactivated',
    'tvg.giftcard.success',
    'tvg.giftcard.unsuccessful',
    'tvg.giftcard.client.server.error',
    'tvg.giftcard.invalid.input',
    'tvg.giftcard.exceed.attempts',
    'tvg.giftcard.cannot.cancel.input.mismatch',
    'tvg.giftcard.cancel.amount.incorrect',
    'tvg.giftcard.apply.limit.exceed',
    'tvg.giftcard.card.deactivated',
    'tvg.giftcard.already.applied',
    'tvg.giftcard.card.program.group.not.supported',
    'tvg.giftcard.card.temporary.blocked',
    'VoucherOperationError',
  ]),
  'loyalty.email.already.linked':
    "Hmm, it looks like you're already a Torvane Rewards member. Link your card now.",
  'loyalty.mobile.already.linked':
    "Hmm, it looks like you're already a Torvane Rewards member. Link your card now.",
  'loyalty.global.error': 'Error while creating Torvane Rewards Account',
  cod_threshold_exceed: 'You have exceeded the COD order limit.',
  credit_threshold_exceed: 'You have exceeded the Credit Card order limit.',
  debit_threshol_exceed: 'You have exceeded the Debit Card order limit.',
  net_threshold_exceed: 'You have exceeded the Net Banking order limit.',
  wallet_threshold_exceed: 'You have exceeded the Wallet order limit.',
  'text.payment.error.cod.optiob.disabled':
    "We're sorry, Cash on Delivery is not available for your Pincode. Please select a different payment method.",
  'checkout.payment.threshold.errormsg':
    "Your order value exceeds this Payment mode's limit. Please change your order value or try another Pincode or Payment mode.",
  'text.payment.error.dc.optiob.exceed.threshold': 'You have exceeded Debit card order limit.',
  'text.payment.error.cc.optiob.exceed.threshold': 'You have exceeded Credit card order limit.',
  'text.payment.error.nb.optiob.exceed.threshold': 'You have exceeded Net Banking order limit.',
  'text.payment.error.cod.optiob.exceed.threshold': 'You have exceeded COD order limit',
  'text.payment.error.wallet.optiob.exceed.threshold': 'You have exceeded wallet order limit',
  'torvane.basket.validation.cart.voucher.expired':
    'We are sorry, this voucher is invalid. Please remove it to continue.',
  'pdp.radodir.order.error.general': 'Unable to complete your radodir order now. Try again later.',
  'cart.voucher.expired': 'The applied voucher is expired, go to basket page and remove your voucher.',
  'loyalty.partner.unreachable':
    'Uh oh, we are unable to connect to Torvane Rewards. Please try again after a few minutes. Sorry!',
  'tvg.selected.category.not.support.for.exchange': 'Category is not valid.',
  'tvg.unavailable.selected.pickup.address': 'Shipping is not available for this Pincode.',
  'first.name.accept.alphabets.dot.comma.singlequote':
    'Provided first name or last name contains invalid characters',
  'image.not.readable.format': 'Please upload valid image up to 5MB.',
  'image.required.error': 'Please upload valid image up to 5MB.',
  'image.size.exceeded': 'Please upload valid image up to 5MB.',
  'text.cart.pincode.threshold.exceed':
    "Your order value exceeds this Pincode's limit. Please change your order value or try another Pincode",
  'radodir.prepaidExceededThresholdPrice':
    "Your order value exceeds this Pincode's limit. Please try a different Pincode",
  'radodir.codExceededThresholdPrice':
    'Oops. RadoDir is not possible because you have exceeded your Cash on Delivery order limit. To complete your order, use the Add to Basket button and checkout. You can also change your RadoDir preference to Credit or Debit Cards and complete your order.',
  cod_zero_fp_error:
    "We're sorry, Cash on Delivery is not available for your Pincode. Please select a different payment method. To complete your order, use the Add to Basket button and checkout. You can also change your RadoDir preference to Credit or Debit Cards and complete your order.",
  cod_zero_error:
    "We're sorry, Cash on Delivery is not available for your Pincode. Please select a different payment method.",
  cod_nooption_pincode:
    "We're sorry, the Android version you're using does not support any of our payment methods. Try updating to the latest version of Android for a better experience, or using a newer device to make your payment.",
  'cart.doublePromotion.error':
    "Oops! Looks like we've run into an issue. Please recheck the total amount and place your order.",
  'torvane.karvel.delivery.slot.reservation.error.extn_001': 'Pincode does not mapped against any region.',
  'torvane.karvel.delivery.slot.reservation.error.extn_002': 'No Stock Available for the added product.',
  'torvane.karvel.delivery.slot.reservation.error.extn_003': 'No Response from RMS.',
  'torvane.karvel.delivery.slot.reservation.error.extn_004': 'Reservation ID is Null.',
  'torvane.karvel.delivery.slot.reservation.error.extn_005': 'Reservation Failed in RMS.',
  'torvane.karvel.delivery.slot.reservation.error.extn_006': 'No Reservation Exists.',
  'torvane.karvel.delivery.items.remove.error.message':
    'We are sorry, we are unable to deliver your Karvel products at the moment. Check back later or continue shopping our other brands.',
  'torvane.common.delivery.error.message':
    'We are sorry, we are unable to deliver your products at the moment. Check back later or continue shopping our other brands.',
  'delivery.restricted.slot.error.message':
    'We are sorry, we are unable to deliver your products at the moment. Check back later or continue shopping our other brands.',
  'dms.stock.enquiry.failed': "We're sorry, some products are not available. Please remove them to continue.",
  'product.lowstock.error.msg': "Oops, we've spotted some errors. Please fix them to continue",
  'voucher.apply.limit.concept.exceeded': "We're sorry, you've already used a voucher",
  'voucher.apply.limit.exceeded': 'You have exceed the number of vouchers limit for an order',
  'voucher.not.found': "We're sorry, this promo code is invalid. Please try again",
  'radodir.exception.msg': 'No Stock Available for added product',
  'torvane.karvel.delivery.error.message':
    'We are sorry, we are unable to deliver your Karvel products at the moment. Check back later or continue shopping our other brands.',
  'tvg.credit.note.not.found': 'Please enter a valid credit note.',
  'tvg.credit.note.state.deactivate': 'Your Credit Note has been deactivated.',
  'tvg.credit.note.not.activated': 'Your Credit Note is not activated.',
  'tvg.credit.note.program.group.not.exists': 'We cannot identify your Credit Note.',
  'tvg.credit.note.insufficient.balance': 'There is insufficient balance in your Credit Note.',
  'tvg.credit.note.already.deactivated': 'Your Credit Note has been deactivated.',
  'tvg.credit.note.temporary.blocked': 'Your Credit Note has been temporarily blocked.',
  'tvg.furniture.exchange.service.not.available': 'Service not available at this moment.',
  'tvg.credit.note.invalid.input': 'Your Credit Note number is incorrect.',
  'tvg.credit.note.one.time.redemption':
    'This Online Credit Note is allowed for one time redemption and is already redeemed',
  'tvg.credit.note.merchant.not.authorized': 'Your Credit Note is not supported.',
  'tvg.credit.note.success': 'You have successfully redeemed your Credit Note.',
  'tvg.giftcard.configuration.error':
    'We are unable to connect to the service Provider. Please try again later.',
  'voucher.already.applied': 'This voucher is already applied, please enter a different voucher',
  'paypal.payment.redirect.url.empty': 'Unable to complete your PayPal order now. Please try again later',
};

/** Older badge colours, carried but read nowhere. */
export const badgeColorMap = {
  default: '#40C567',
  red: '#F93434',
  green: '#40C567',
  orange: '#FBA848',
  ...labelColors,
  'white-black': '#FFFFFF',
  'white-red': '#FFFFFF',
  'white-green': '#FFFFFF',
  yellow: '#FFFF00',
};
