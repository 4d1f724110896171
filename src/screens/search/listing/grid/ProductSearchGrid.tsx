import { FlashList, type ListRenderItem } from '@shopify/flash-list';
import { memo, type ReactElement, useCallback, useMemo } from 'react';
import { type ScrollViewProps, StyleSheet, View } from 'react-native';
import { Spinner } from '#/components/atoms/Spinner';
import { ErrorRetryView } from '#/components/organisms/ErrorRetryView';
import type { SearchProduct } from '#/features/search/models/SearchProduct';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import type { ListingFilters } from '../filters/useListingFilters';
import type { Results } from '../results/Results';
import { type GridRow, gridRows } from './gridRows';
import { InlineFilterRow } from './InlineFilterRow';
import type { InlineFilter } from './inlineFilters';
import { ListingTile, type TileSettings, tileGap } from './ListingTile';

interface Props {
  results: Results;
  inlineFilters: readonly InlineFilter[];
  tiles: TileSettings;
  filters: ListingFilters;
  /** The room of the header, under which the products scroll. */
  topInset: number;
  /** In that room's place, a header that scrolls along. */
  header?: ReactElement;
  onScroll: ScrollViewProps['onScroll'];
  onLoadMore: () => void;
}

type Row = GridRow<SearchProduct>;

const keyOf = (row: Row) => (row.kind === 'filter' ? row.filter.key : String(row.start));
const kindOf = (row: Row) => row.kind;

/** A list of lines, not of tiles: a line mirrors by itself in Arabic, and its tiles are equally high. */
export const ProductSearchGrid = memo(function ProductSearchGrid({
  results: { products, answer, isAsking, error },
  inlineFilters,
  tiles,
  filters,
  topInset,
  header,
  onScroll,
  onLoadMore,
}: Props) {
  const rows = useMemo(() => gridRows(products, inlineFilters), [products, inlineFilters]);
  // The page behind the last product is asked for too, but nothing is to be expected of it.
  const isMoreComing = isAsking && products.length < (answer?.totalHits ?? 0);
  const renderRow = useCallback<ListRenderItem<Row>>(
    ({ item }) =>
      item.kind === 'filter' ? (
        <InlineFilterRow
          filter={item.filter}
          onChoose={filters.chooseInline}
          onViewAll={filters.openAllOptions}
        />
      ) : (
        <View style={styles.line}>
          {item.products.map((product, column) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a line's views are used again for other products
            <ListingTile key={column} product={product} position={item.start + column} settings={tiles} />
          ))}
        </View>
      ),
    [filters, tiles],
  );

  return (
    <FlashList
      {...AutomationUtils.testProps('lstProducts')}
      accessible={false}
      data={rows}
      keyExtractor={keyOf}
      getItemType={kindOf}
      renderItem={renderRow}
      onScroll={onScroll}
      onEndReached={onLoadMore}
      onEndReachedThreshold={inlineFilters.length > 0 ? 0.9 : 0.8}
      ListHeaderComponent={header ?? <View style={{ height: topInset }} />}
      ListFooterComponent={
        <View style={styles.footer}>
          {error ? (
            <View style={styles.failure}>
              <ErrorRetryView text={error} onPress={onLoadMore} />
            </View>
          ) : (
            isMoreComing && <Spinner color={theme.colors.black} />
          )}
        </View>
      }
    />
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: tileGap, paddingBottom: 20 },
  footer: { minHeight: 120, paddingBottom: 80 },
  failure: { minHeight: 200 },
});
