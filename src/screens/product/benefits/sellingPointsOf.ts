/*
 * Builds a product's short list of selling points from the texts it carries. Each of the three
 * candidates is made in full, with its message as the sign of presence, and the closing filter
 * drops those whose message is an empty string. The order of the array is therefore the order of
 * the result.
 */
import type { ImageSourcePropType } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import type { ProductDetail } from '#/models/ProductDetail';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';

const { colors } = theme;
const { t } = I18nService;

export interface SellingPoint {
  readonly icon: ImageSourcePropType;
  readonly title: string;
  readonly message: string;
  readonly bgColor: string;
  readonly titleColor: string;
}

/** Free assembly, warranty and free delivery, as far as the product has them. */
export function sellingPointsOf(
  { productUSPMessage: { assemblyProvided, warranty }, freeShippingInfo }: ProductDetail,
  isKarvel: boolean,
): SellingPoint[] {
  const plain = { bgColor: colors.white, titleColor: colors.mediumGrey };
  // Only the assembly point changes its icon and colours with isKarvel; the other two share plain.
  const assembly = isKarvel
    ? { icon: Images.freeAssembly_kv, bgColor: colors.eggShell, titleColor: colors.ickyGreen }
    : { icon: Images.freeAssembly, bgColor: colors.veryLightBlue, titleColor: colors.cerulean };
  // With assemblyProvided false, a warranty text and an empty freeShippingInfo, the warranty alone
  // is left.
  return [
    {
      ...assembly,
      title: t('discovery:getFreeAssembly'),
      message: assemblyProvided ? t('discovery:freeAssembleMessage') : '',
    },
    { ...plain, icon: Images.warranty, title: t('discovery:warrantyProtection'), message: warranty },
    {
      ...plain,
      icon: Images.enjoyDelivery,
      title: t('discovery:enjoyFreeDelivery'),
      message: freeShippingInfo,
    },
  ].filter(({ message }) => message !== '');
}
