/*
 * Holds what the Oman brands have in common, with Apple Pay offered on iOS only.
 */
import { searchApplications } from '../deployment';
import { globalMessages } from '../shared/globalMessages';
import { storefrontsOf } from '../shared/storefrontsOf';

const modes = ['PAYPAL', 'CREDIT_CARD', 'COD_PAYMENT_MODE'];
/**
 * Exported because vorn also puts the currency into its free shipping message.
 */
export const currencyISO = { en: 'OMR', ar: 'ر.ع.' };

export const oman = storefrontsOf('om', () => ({
  algolia: { ...searchApplications.two, minimumPrice: 0.01 },
  currencyISO,
  supportedPaymentModes: { ios: ['APPLE_PAY', ...modes], android: modes },
  globalMessages: globalMessages(1, 2),
  isVatTerritoryEnabled: true,
}));
