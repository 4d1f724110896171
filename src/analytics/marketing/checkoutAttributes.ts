// Campaigns are built on these names as they stand, misspelt ones included.
import type { Cart } from '#/features/cart/models/Cart';
import type { Voucher } from '#/features/cart/models/Voucher';
import type { Order } from '#/features/order/models/Order';
import type { EventPayloads } from '../EventPayloads';

/** An offer's heading has none: its goods stand under it. */
const productsOf = ({ entries }: Cart | Order) =>
  entries
    .flatMap(({ items }) => items)
    .map(({ product }) => product)
    .filter((product) => product?.code);

export const getParmsForBasketViewed = (cart: Cart) => ({
  'Total quantity': cart.entries.length,
  'Total price': cart.totalPrice.value,
  'Product name': productsOf(cart).map(({ name }) => name),
  'Product Category': [],
  mo_currency: cart.totalPrice.currencyIso,
  image: productsOf(cart).map(({ imageUrl }) => imageUrl),
  'brand/concept': productsOf(cart).flatMap(({ brand, concept }) =>
    brand.name && concept.name ? `${brand.name}/${concept.name}` : [],
  ),
});

export const couponAttributes = ({ totalPrice }: Cart) => ({
  Amount: totalPrice.value,
  'Cart Value': totalPrice.value,
  Currency: totalPrice.currencyIso,
});

export const getParmsForShippingEvent = ({ deliveryAddress: address, deliveryMode, totalPrice }: Cart) =>
  address && {
    'First name': address.firstName,
    Add_address: address.formattedAddress,
    'Phone number': address.phoneNumber,
    Email: address.email,
    Mode_shipping: deliveryMode?.name ?? '',
    Amount: totalPrice.value,
  };

export function getParmsForShippingBuyNowEvent(details: EventPayloads['shipping']['details']) {
  const { cart, selectedDeliverySpeed = '' } = details?.tvgBillingPageData ?? {};
  const address = cart?.deliveryAddress;
  return (
    cart && {
      kMoKeyFirstName: address?.firstName ?? '',
      Add_address: address?.formattedAddress ?? '',
      kMoKeyPhoneNumber: address?.phoneNumber ?? '',
      Email: address?.email ?? '',
      Mode_shipping: selectedDeliverySpeed,
      Amount: address ? String(cart.totalPrice.value) : '',
    }
  );
}

export function getParmsForBillingEvent(paymentMode: string, details?: { cart?: Cart }) {
  const address = details?.cart?.deliveryAddress;
  const cart = address && details?.cart;
  return {
    'First name': address?.firstName ?? '',
    'Shipping details': address?.formattedAddress ?? '',
    'Phone number': address?.phoneNumber ?? '',
    Email: address?.email ?? '',
    'Total Price': cart?.totalPrice.value ?? 0,
    Currency: cart?.totalPrice.currencyIso ?? '',
    Quantity: cart?.entries.length ?? 0,
    'Promocode applied': '',
    Promocode: '',
    'payment Mehtod': paymentMode,
  };
}

function getVouchersInfo(vouchers: readonly Voucher[] = []) {
  // A value that the backend did not send reads as nothing of no currency.
  const applied = vouchers.filter(({ appliedValue }) => appliedValue.value || appliedValue.currencyIso);
  return {
    Coupon_Code_Applied: applied.length > 0,
    Coupon_Code_Applied_Value: applied.map(({ code }) => code),
    Coupon_Code_Applied_Amount: applied.map(({ appliedValue }) => String(appliedValue.value)),
  };
}

function orderAttributes(order: Order, vouchers?: readonly Voucher[]) {
  const names = productsOf(order).map(({ name }) => name);
  return {
    'Payment mode': order.paymentMode.name,
    'Shipping mode': order.isCod,
    Concept: '',
    'Velora ID': '',
    mo_revenue: order.totalPrice.value,
    Currency: order.totalPrice.currencyIso,
    mo_orderId: order.orderId,
    'Product Name': names,
    'Product ID': names,
    Order_Address_City: order.deliveryAddress.town,
    ...getVouchersInfo(vouchers),
  };
}

export const getParamsForPurchaseEvent = (order: Order, vouchers?: readonly Voucher[]) => ({
  Order_Placed: 'Success',
  ...orderAttributes(order, vouchers),
  'Velora point': order.totalLoyaltyPoints,
  'Email id': order.emailId,
  'Phone Number': order.user.mobileNumber,
  'Account linked': order.loyaltyMemberData.isLinkedToUser,
  'First Name': order.user.firstName,
  'Last Name': order.user.lastName,
  Category: productsOf(order).flatMap(({ categories }) => categories[0]?.name ?? []),
});

export const getParmsForPaymentEvent = (order: Order, vouchers?: readonly Voucher[]) => ({
  Order_Placed: order.statusDisplay,
  'Payment status': order.status,
  ...orderAttributes(order, vouchers),
  Order_Address_Pin: order.deliveryAddress.postalCode,
});
