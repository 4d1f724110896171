import { I18nService } from '#/i18n/I18nService';
import { palette } from '#/theme/palette';

const isLow = (stock = 0): boolean => stock >= 1 && stock <= 10;

export const ProductUtils = {
  /** Empty unless only a few are left. */
  getStockCheckLabel: (stock = 0): string =>
    isLow(stock) ? I18nService.t('checkOut:lowStockMessage', { stock }) : '',
  getStockCheckColor: (stock?: number): string => (isLow(stock) ? palette.tomato : palette.gray),
  isExtendedSizeProduct: (referenceType?: string): boolean =>
    referenceType === 'PLUS_SIZE' || referenceType === 'REGULAR_SIZE',
  /** The list without the product that is on show. */
  setRecentlyViewedProducts: <P extends { readonly code: string }>(
    code: string,
    products: readonly P[],
  ): P[] => products.filter((product) => product.code !== code),
  /** What tells a size that is a text from one that is a measure. */
  getSwitchCriteria: (): readonly string[] => ['Free Size', 'mths', 'yrs', '-', 'أشهر', 'سنوات', 'مقاس حر'],
};
