/*
 * Supplies the settings that Saudi storefronts start from; each brand passes its name and a slots
 * callback to saudi.
 */
import { globalMessages } from '../shared/globalMessages';
import { storefrontsOf } from '../shared/storefrontsOf';

/**
 * Android uses these six as they stand; iOS puts APPLE_PAY in front, making seven.
 */
const modes = ['PAYPAL', 'CREDIT_CARD', 'COD_PAYMENT_MODE', 'SADAD', 'TABBY_PAYLATER', 'TABBY_INSTALLMENTS'];

export const saudi = storefrontsOf('sa', () => ({
  currencyISO: { en: 'SAR', ar: 'ريال' },
  supportedPaymentModes: { ios: ['APPLE_PAY', ...modes], android: modes },
  globalMessages: globalMessages(4, 6),
  isTabbyInstallmentEnabled: true,
  isVatTerritoryEnabled: true,
}));
