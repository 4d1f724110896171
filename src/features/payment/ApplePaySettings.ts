import { AlertHelper } from '#/alerts/AlertHelper';
import { buildSettings } from '#/platform/settings/buildSettings';
import { PassKitManager } from '#/platform/vendors/PassKitManager';

const applePaySupportedNetworks = ['amex', 'discover', 'masterCard', 'visa'] as const;
const currencies = new Map([
  ['AE', 'AED'],
  ['SA', 'SAR'],
  ['BH', 'BHD'],
]);

const { APPLE_PAY_MERCHANT_ID: merchant = '', SCHEME } = buildSettings;

export const ApplePaySettings = {
  applePaySupportedNetworks,
  applePayMerchantCapability: 'capability3DS',
  applePayMerchantIdentifier: SCHEME === 'release' ? merchant : `${merchant}.poc`,

  applePayVariablesForCountryCode(code: string) {
    const applePayCurrency = currencies.get(code.toUpperCase()) ?? '';
    return { applePayCountry: applePayCurrency && code.toUpperCase(), applePayCurrency };
  },

  /** The button's glyph: for paying, for setting Apple Pay up, or none where the phone would not tell. */
  async getAppleButtonIcon(): Promise<'apple-pay' | 'apple-setup' | ''> {
    try {
      const [, status] = await PassKitManager.getApplePayStatusForNetworks(applePaySupportedNetworks);
      return status === 'setup' ? 'apple-pay' : 'apple-setup';
    } catch (error) {
      AlertHelper.error({ title: '', message: (error as Error).message });
      return '';
    }
  },
};
