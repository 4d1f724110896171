import { AlertHelper } from '#/alerts/AlertHelper';
import type { BillingDetails } from '#/features/payment/models/BillingDetails';
import { PaymentUtils } from '#/features/payment/PaymentUtils';
import { PassKitManager } from '#/platform/vendors/PassKitManager';

const closedByShopper = '617';

/** Shows the phone's sheet and gives its token; nothing when it was closed or has failed. */
export async function payWithApplePay(billing: BillingDetails, country: string) {
  const { applePayCountry, applePayCurrency } = PaymentUtils.applePayVariablesForCountryCode(country);
  try {
    return await PassKitManager.tryPaymentWithApplePay({
      paymentSummaryItems: billing.applePayPKPaymentSummaryItems ?? [],
      merchantIdentifier: PaymentUtils.applePayMerchantIdentifier,
      merchantCapabilities: PaymentUtils.applePayMerchantCapability,
      countryCode: applePayCountry || country.toUpperCase(),
      currencyCode: applePayCurrency || (billing.cart?.totalPrice.currencyIso ?? ''),
      supportedNetworks: PaymentUtils.applePaySupportedNetworks,
    });
  } catch (error) {
    const { message } = error as Error;
    if (!message.includes(closedByShopper)) AlertHelper.inform('', message);
    return undefined;
  }
}
