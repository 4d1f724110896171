import type { FacetSelection } from '#/features/search/FacetSelection';
import { FilterKeys } from '#/features/search/FilterKeys';
import { I18nService } from '#/i18n/I18nService';

/** What a chosen filter's chip says; nothing for the ranges that only links can ask for. */
export function chipText({ key, value }: FacetSelection): string | undefined {
  const { t } = I18nService;
  const name = key.toLowerCase();
  if (key === FilterKeys.SizeRank) return undefined;
  if (name.includes(FilterKeys.Discount.toLowerCase())) {
    if (value.includes('to')) return undefined;
    const discount = value.split(/>= |< /)[1];
    return t(value.includes('>=') ? 'discovery:percentageAbove' : 'discovery:percentageLess', { discount });
  }
  return name.includes(FilterKeys.Price)
    ? `${t('discovery:priceRange')}: ${value.replace('to', '-')}`
    : value;
}
