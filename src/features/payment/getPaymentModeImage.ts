import type { ImageSourcePropType } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import { type ImageName, Images } from '#/theme/Images';
import { wayToPay } from './waysToPay';

/** Of card brands, wallets and loyalty programmes. */
const pictures = new Map<string, ImageName>([
  ['visa', 'visa'],
  ['mastercard', 'master'],
  ['amex', 'amex'],
  ['rupay', 'rupay'],
  ['paytm', 'paytm'],
  ['mobikwik', 'mobiKwik'],
  ['jiomoney', 'JIO'],
  ['velora', 'veloraIcon'],
  ['torvanerewards', 'torvaneRewardsIcon'],
]);

/** The logo of a way to pay, a card brand, a wallet or a loyalty programme, by its code in any case. */
export function getPaymentModeImage(anyCase: string): ImageSourcePropType | undefined {
  const code = anyCase.toLowerCase();
  const uri = code === 'visa' && ConfigHelper.getPaymentLogo(code);
  if (uri) return { uri };
  const name = wayToPay(anyCase.toUpperCase())?.logo ?? pictures.get(code);
  if (name === 'tabby' && !ConfigHelper.isEnglishLanguage()) return Images.tabbyAR;
  return name && Images[name];
}
