import type { FacetSelection } from '#/features/search/FacetSelection';
import { FilterKeys } from '#/features/search/FilterKeys';
import { SearchUtils } from '#/features/search/SearchUtils';
import { I18nService } from '#/i18n/I18nService';

/** What a chosen filter's chip says, if it has one. */
export function chipText(filter: FacetSelection): string | undefined {
  if (!SearchUtils.hasChip(filter)) return undefined;
  const { key, value } = filter;
  const { t } = I18nService;
  const name = key.toLowerCase();
  if (name.includes(FilterKeys.Discount.toLowerCase())) {
    const discount = value.split(/>= |< /)[1];
    return t(value.includes('>=') ? 'discovery:percentageAbove' : 'discovery:percentageLess', { discount });
  }
  return name.includes(FilterKeys.Price)
    ? `${t('discovery:priceRange')}: ${value.replace('to', '-')}`
    : value;
}
