import type { ImageSourcePropType } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import { type ImageName, Images } from '#/theme/Images';

const pictures = new Map<string, ImageName>([
  ['debit_card', 'cardCommon'],
  ['credit_card', 'cardCommon'],
  ['apple_pay', 'applePay'],
  ['net_banking', 'netBanking'],
  ['wallet', 'WALLET'],
  ['sadad', 'sadad'],
  ['knet', 'KNET'],
  ['emi', 'EMI'],
  ['paypal', 'paypal'],
  ['cod_payment_mode', 'paymentModeCOD'],
  ['visa', 'visa'],
  ['mastercard', 'master'],
  ['amex', 'amex'],
  ['rupay', 'rupay'],
  ['paytm', 'paytm'],
  ['mobikwik', 'mobiKwik'],
  ['jiomoney', 'JIO'],
  ['velora', 'veloraIcon'],
  ['torvanerewards', 'torvaneRewardsIcon'],
  ['benefit', 'benefitLogo'],
]);

/** The logo of a way to pay, a card brand, a wallet or a loyalty programme, by its code in any case. */
export function getPaymentModeImage(anyCase: string): ImageSourcePropType | undefined {
  const code = anyCase.toLowerCase();
  if (code === 'tabby_paylater' || code === 'tabby_installments')
    return ConfigHelper.isEnglishLanguage() ? Images.tabby : Images.tabbyAR;
  const uri = code === 'visa' && ConfigHelper.getPaymentLogo(code);
  if (uri) return { uri };
  const name = pictures.get(code);
  return name && Images[name];
}
