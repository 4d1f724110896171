import { requireOptionalNativeModule } from 'expo';

export interface ApplePayRequest {
  /** The last one is the amount that is paid. */
  readonly paymentSummaryItems: readonly { readonly label: string; readonly amount: number }[];
  readonly merchantIdentifier: string;
  readonly merchantCapabilities: string;
  readonly countryCode: string;
  readonly currencyCode: string;
  readonly supportedNetworks: readonly string[];
}

export interface PassKit {
  isAvailable(): boolean;
  /** The second element is "setup" when the wallet holds a card of these networks. */
  getApplePayStatusForNetworks(networks: readonly string[]): Promise<readonly string[]>;
  /** Shows the sheet and gives the payment's token. A failure with "617" in its message is the shopper's own no. */
  tryPaymentWithApplePay(request: ApplePayRequest): Promise<Record<string, unknown>>;
}

// In `modules/apple-pay`: iPhones only, and only in a build with a merchant identifier.
const native = requireOptionalNativeModule<Omit<PassKit, 'isAvailable'>>('PassKitManager');

const absent = () => Promise.reject(new Error('Apple Pay is not available'));

export const PassKitManager: PassKit = {
  isAvailable: () => !!native,
  getApplePayStatusForNetworks: (networks) => native?.getApplePayStatusForNetworks(networks) ?? absent(),
  tryPaymentWithApplePay: (request) => native?.tryPaymentWithApplePay(request) ?? absent(),
};
