/** The texts about paying in instalments. */
export const GlobalMessageKeys = {
  EMI_MSG_1: 'emi_price_message_part1',
  EMI_MSG_2: 'emi_price_message_part2',
  BASKET_USP: 'emi_basket_usp_message',
} as const;
