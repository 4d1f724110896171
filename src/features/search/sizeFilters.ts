import { I18nService } from '#/i18n/I18nService';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { Filter } from './Filter';
import { FilterGroup } from './FilterGroup';
import { FilterKeys } from './FilterKeys';
import type { FilterOption } from './FilterOption';
import { FilterType } from './FilterType';

const isSize = ({ key }: { readonly key: string }) => key.includes(FilterKeys.Size);

/** How far "XS" or "2XL" lies from "M"; all other sizes come after the letters. */
function letterRankOf({ title }: FilterOption): number {
  if (title === 'M') return 0;
  const [, count, signs = '', letter] = /^(?:(\d+)X|(X*))([SL])$/.exec(title) ?? [];
  const distance = 1 + Number(count ?? signs.length);
  return letter ? (letter === 'S' ? -distance : distance) : Number.MAX_SAFE_INTEGER;
}

/** "2-3 yrs" before "10-11 yrs", and "One Size" after all numbers. */
function rankOf({ title }: FilterOption): number {
  const number = Number.parseInt(title, 10);
  return Number.isNaN(number) ? Number.MAX_SAFE_INTEGER : number;
}

/** iPhones choose categories on the listing only. */
const removeSizeAndCategoryFilters = (filters: readonly Filter[]): Filter[] =>
  filters.filter(
    (filter) => !isSize(filter) && !(PlatformUtils.isIOS() && filter.key.includes(FilterKeys.CategoryFacet)),
  );

const mergeSizeFilters = (filters: readonly Filter[]): Filter[] =>
  filters.filter(isSize).map(({ key, title, type, options }) => {
    const isByNumber = !key.includes('System');
    const sorted = [...options].sort(
      (a, b) => letterRankOf(a) - letterRankOf(b) || (isByNumber ? rankOf(a) - rankOf(b) : 0),
    );
    return new Filter(key, title, type, sorted);
  });

/** The kinds of sizes are offered as one filter. */
export const sizeFilters = {
  isSizeFilterPresent: (filters: readonly { readonly key: string }[]): boolean => filters.some(isSize),
  removeSizeAndCategoryFilters,
  mergeSizeFilters,
  /** The group stands fourth, but never last where there are others. */
  transformSizeFilters(filters: readonly Filter[]): (Filter | FilterGroup)[] {
    if (filters.length === 0) return [];
    const others = removeSizeAndCategoryFilters(filters);
    const title = I18nService.t('common:size');
    const group = new FilterGroup(FilterKeys.Size, title, FilterType.Multiple, mergeSizeFilters(filters));
    const place = Math.min(3, Math.max(0, others.length - 1));
    return [...others.slice(0, place), group, ...others.slice(place)];
  },
};
