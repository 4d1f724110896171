import { ConfigHelper } from '#/config/ConfigHelper';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';

/** The picture of the cards and wallets that a storefront takes. */
export const AcceptedPayments = {
  paymentLogoCollection() {
    const isIOS = PlatformUtils.isIOS();
    const isEnglish = ConfigHelper.isEnglishLanguage();
    switch (ConfigHelper.getCountryCode()) {
      case 'in':
        return Images.paymentIN;
      case 'ae':
        if (isIOS) return Images.paymentDefaultIos;
        return isEnglish ? Images.paymentDefault : Images.paymentUAE;
      case 'sa':
        return isIOS ? Images.paymentKSAIos : Images.paymentKSA;
      case 'kw':
        return Images.paymentKw;
      case 'qa':
        return isEnglish ? Images.paymentQAEN : Images.paymentQAAR;
      default:
        return Images.paymentDefault;
    }
  },
  getPaymentLogoUrl: (): string => ConfigHelper.pdpPaymentLogosLink(),
  getPaymentLogoWidth: (): number => theme.viewport.width - 4 * theme.layout.screenPadding,
  getPaymentLogoHeight(): number {
    const hasTwoRows =
      ['in', 'qa'].includes(ConfigHelper.getCountryCode()) ||
      ConfigHelper.isKsaIos(ConfigHelper.getCountryCode()) ||
      ConfigHelper.shouldLoadPaymentLogosCDNImage();
    return hasTwoRows ? 56 : 24;
  },
};
