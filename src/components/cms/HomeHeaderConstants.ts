/** The names by which the theme and the content know the home header and its message strip. */
export const HomeHeaderConstants = {
  toolbarTypes: { headerToolbar: 'headerToolbar' },
  uspLayoutTypes: { HEADER_DELIVERY_SHIPPING_MESSAGE_v1: 'HEADER_DELIVERY_SHIPPING_MESSAGE_v1' },
} as const;
