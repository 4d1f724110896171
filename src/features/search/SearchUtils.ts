import { ConfigHelper } from '#/config/ConfigHelper';
import { palette } from '#/theme/palette';
import type { FacetSelection } from './FacetSelection';
import { FilterKeys } from './FilterKeys';

/** The catalogue's own colour names: "big" is beige, "built" brown, "karimi" cream. */
const swatches: readonly (readonly [english: string, arabic: string, color: string])[] = [
  ['big', 'بيج', palette.swatchBig],
  ['black', 'أسود', palette.black],
  ['blue', 'أزرق', palette.swatchBlue],
  ['built', 'بنى', palette.swatchBuilt],
  ['net', 'صافي', palette.swatchNet],
  ['brass', 'نحاسي', palette.swatchBrass],
  ['karimi', 'كريمي', palette.swatchKarimi],
  ['golden', 'ذهبي', palette.swatchGolden],
  ['green', 'أخضر', palette.swatchGreen],
  ['gray', 'رمادي', palette.swatchGray],
  ['natural', 'طبيعي', palette.swatchNatural],
  ['orange', 'برتقالي', palette.swatchOrange],
  ['pink', 'قرنفلي', palette.swatchPink],
  ['purple', 'بنفسجي', palette.swatchPurple],
  ['red', 'أحمر', palette.swatchRed],
  ['silver', 'فضي', palette.swatchSilver],
  ['transparent', 'شفاف', palette.swatchTransparent],
  ['white', 'أبيض', palette.swatchWhite],
  ['yellow', 'أصفر', palette.swatchYellow],
];

const getSkipList = (): readonly string[] => ConfigHelper.getInvisibleFilters();

export const SearchUtils = {
  /** The code is encoded whole: an "&" or "#" in it would otherwise cut the link short. */
  searchPromotionUrl: (code = ''): string =>
    `/search?q=allPromotions.${ConfigHelper.getLanguage() === 'en' ? 'en' : 'ar'}:${encodeURIComponent(code)}`,
  getColorCode(name: string): string {
    const wanted = name.toLowerCase();
    return (
      swatches.find(([english, arabic]) => wanted === english || wanted === arabic)?.[2] ?? palette.white
    );
  },
  /** The facets that are never shown as chosen. */
  getSkipList,
  getVisibleFilters<F extends { readonly key: string }>(filters: readonly F[]): F[] {
    const skipped = getSkipList();
    return filters.filter(({ key }) => !skipped.includes(key));
  },
  /** The invisible ones have none, nor have the ranges that only links can ask for. */
  hasChip({ key, value }: FacetSelection): boolean {
    const isDiscountRange =
      key.toLowerCase().includes(FilterKeys.Discount.toLowerCase()) && value.includes('to');
    return key !== FilterKeys.SizeRank && !isDiscountRange && !getSkipList().includes(key);
  },
};
