/*
 * Sets the country defaults for Bahrain, which each brand file completes through bahrain.
 */
import { searchApplications } from '../deployment';
import { globalMessages } from '../shared/globalMessages';
import { storefrontsOf } from '../shared/storefrontsOf';

/**
 * iOS adds APPLE_PAY in front of these four.
 */
const modes = ['PAYPAL', 'CREDIT_CARD', 'COD_PAYMENT_MODE', 'BENEFIT'];
/**
 * Exported because vorn words its shipping message with it.
 */
export const currencyISO = { en: 'BHD', ar: 'دينار' };

export const bahrain = storefrontsOf('bh', () => ({
  algolia: { ...searchApplications.two, minimumPrice: 0.01 },
  currencyISO,
  supportedPaymentModes: { ios: ['APPLE_PAY', ...modes], android: modes },
  globalMessages: globalMessages(2, 3),
  isVatTerritoryEnabled: true,
}));
