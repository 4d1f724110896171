import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { useSheet } from '#/components/hooks/useSheet';
import { SearchSelector } from '#/features/search/SearchSelector';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { RefineSingleSelectionModal } from '../filters/RefineSingleSelectionModal';
import { useDiscardQuestion } from '../filters/useDiscardQuestion';
import type { ListingFilters } from '../filters/useListingFilters';
import { stackFacets } from '../stackFacets';
import { useStack } from '../useStack';
import { ProductSearchCategorySelector } from './ProductSearchCategorySelector';
import { ProductSearchFacetOption } from './ProductSearchFacetOption';
import { ProductSearchSelectedFacet } from './ProductSearchSelectedFacet';

interface Props {
  stack: string;
  totalHits: number;
  categoryDesc: string;
  isFiltered: boolean;
  isNewPLP: boolean;
  hasBestSellers: boolean;
  filters: ListingFilters;
}

/** Categories, the two buttons, the chosen filters and the count. */
export const ProductSearchPageSubnavHeader = memo(function ProductSearchPageSubnavHeader({
  stack,
  totalHits,
  categoryDesc,
  isFiltered,
  filters,
  ...switches
}: Props) {
  const isCategoryPage = Boolean(useStack(stack, SearchSelector.getSearchCriteria)?.categoryId);
  const isOrderAwaited = useStack(stack, stackFacets.isOrderAwaited);
  const sort = useStack(stack, stackFacets.sort);
  const category = useStack(stack, stackFacets.category);
  const chosen = useStack(stack, SearchSelector.getRefineActiveFilters);
  const sorting = useSheet();
  const clearAll = useDiscardQuestion(filters.clearAll);

  // The categories would change their places under the shopper's finger.
  if (isOrderAwaited) return null;
  const hasProducts = totalHits > 0;
  return (
    <View style={styles.header}>
      {hasProducts && category && (
        <>
          <ProductSearchCategorySelector filter={category} onCategorySelect={filters.pickCategory} />
          {!!categoryDesc && (
            <Text type="smaller" style={styles.description} {...AutomationUtils.testProps('txtCategoryDesc')}>
              {categoryDesc}
            </Text>
          )}
        </>
      )}
      {/* What its filters have emptied keeps the way to take them back. */}
      {(isCategoryPage || isFiltered || (hasProducts && sort)) && (
        <ProductSearchFacetOption
          {...switches}
          sort={sort}
          onSortPress={sorting.open}
          onRefinePress={filters.openRefine}
        />
      )}
      {hasProducts && (
        <>
          <ProductSearchSelectedFacet
            selectedFacets={chosen}
            onRemove={filters.remove}
            onClearAll={clearAll.ask}
          />
          <View accessible style={styles.count}>
            <Text style={styles.gray} {...AutomationUtils.testProps('txtProductCount')}>
              {totalHits}
            </Text>
            <Text style={styles.gray} {...AutomationUtils.testProps('txtProductText')}>
              {I18nService.t('discovery:products', { total: totalHits })}
            </Text>
          </View>
        </>
      )}
      <RefineSingleSelectionModal
        isVisible={sorting.isOpen}
        filter={sort}
        onCloseModal={sorting.close}
        onOptionPress={({ key, isActive }) => {
          if (isActive) return;
          sorting.close();
          filters.sortBy(key);
        }}
      />
      {clearAll.dialog}
    </View>
  );
});

const { white, gray } = theme.colors;

const styles = StyleSheet.create({
  header: { backgroundColor: white },
  description: { paddingHorizontal: 16, paddingBottom: 8, color: gray },
  count: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, minHeight: 40 },
  gray: { color: gray },
});
