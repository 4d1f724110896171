/** The pay-later provider's refusals. Their texts are the app's own and name amounts. */
export const TabbyErrorCodes = {
  tabbyInstallmentNotSupported: 'tabby.installments.payment.not.supported',
  tabbyExceedThreshold: 'text.payment.error.tabby.paylater.exceed.threshold',
  tabbyInstallmentExceedThreshold: 'text.payment.error.tabby.installments.exceed.threshold',
  tabbyNotSupported: 'tabby.paylater.payment.not.supported',
} as const;

export type TabbyErrorCode = (typeof TabbyErrorCodes)[keyof typeof TabbyErrorCodes];
