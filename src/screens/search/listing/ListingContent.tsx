import { type ReactNode, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { EmptyTextView } from '#/components/organisms/EmptyTextView';
import { ConfigHelper } from '#/config/ConfigHelper';
import { useModel } from '#/features/modelSelector';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import type { SearchResponse } from '#/features/search/models/SearchResponse';
import { SortOrder } from '#/features/search/SortOrder';
import { UserSelector } from '#/features/user/UserSelector';
import { I18nService } from '#/i18n/I18nService';
import { unseen } from '#/platform/look/unseen';
import { theme } from '#/theme/theme';
import type { ListingFilters } from './filters/useListingFilters';
import type { TileSettings } from './grid/ListingTile';
import { ProductSearchGrid } from './grid/ProductSearchGrid';
import { SortFilter } from './grid/SortFilter';
import { useInlineFilters } from './grid/useInlineFilters';
import { ListingStrips } from './header/ListingStrips';
import { ProductSearchPageSubnavHeader } from './header/ProductSearchPageSubnavHeader';
import { useScrolledTop } from './header/useScrolledTop';
import type { Results } from './results/Results';
import { stackFacets } from './stackFacets';
import { useStack } from './useStack';

interface Props {
  stack: string;
  results: Results;
  answer: SearchResponse;
  filters: ListingFilters;
  onLoadMore: () => void;
  onProductPress: TileSettings['onPress'];
  onAddToBasket: TileSettings['onAddToBasket'];
}

const { isLow } = theme.viewport;

/** Keeps its room while it is hidden, so that the products stay where they are. */
const Hideable = ({ isShown, children }: { isShown: boolean; children: ReactNode }) => (
  // Phones leave out a view without a look. Once it gets one, all in it is moved, and an open sheet closes.
  <View collapsable={false} aria-hidden={!isShown} style={!isShown && unseen}>
    {children}
  </View>
);

/** A listing once its first page is there: the products, and what lies over them. */
export function ListingContent({
  stack,
  results,
  answer,
  filters,
  onLoadMore,
  onProductPress,
  onAddToBasket,
}: Props) {
  const { height } = useWindowDimensions();
  const isEmployee = useSelector(UserSelector.isEmployee);
  const ratingsOnPLP = useSelector(RecommendationSelector.getRatingsForPLP);
  const isNewPLP = useModel(RecommendationSelector.getABTestSearchNewPLP) !== undefined;
  const hasBestSellers =
    useSelector(RecommendationSelector.getBestSellerForPLP) && ConfigHelper.isBestSellerEnabled();
  const sort = useStack(stack, stackFacets.sort);
  const inlineFilters = useInlineFilters(stack, answer);
  const top = useScrolledTop(results.products.length);
  // Lying over the products, a header that takes up the screen would leave none to take hold of.
  const isInLine = isLow || (top.height !== undefined && top.height > height / 2);
  const shown = isInLine ? 'all' : top.shown;

  // A category need not name a format.
  const imageFormat = answer.imageFormat || 'PORTRAIT';
  const tiles = useMemo(
    () => ({ imageFormat, isEmployee, isNewPLP, ratingsOnPLP, onPress: onProductPress, onAddToBasket }),
    [imageFormat, isEmployee, isNewPLP, ratingsOnPLP, onProductPress, onAddToBasket],
  );

  const header = (
    <>
      <Hideable isShown={shown !== 'nothing'}>
        <ProductSearchPageSubnavHeader
          stack={stack}
          totalHits={answer.totalHits}
          categoryDesc={answer.categoryDesc}
          isFiltered={results.isFiltered}
          isNewPLP={isNewPLP}
          hasBestSellers={hasBestSellers}
          filters={filters}
        />
      </Hideable>
      <Hideable isShown={shown === 'all'}>
        <ListingStrips />
      </Hideable>
    </>
  );

  return (
    // Before the header is measured, the first products lie under it.
    <View style={[styles.content, !isLow && top.height === undefined && unseen]}>
      {!isInLine && (
        <View style={styles.top} onLayout={top.onLayout}>
          {header}
        </View>
      )}
      {isInLine && results.products.length === 0 && header}
      {results.products.length === 0 ? (
        <EmptyTextView
          text={I18nService.t(results.isFiltered ? 'discovery:noFilteredProducts' : 'discovery:noProducts')}
        />
      ) : (
        <ProductSearchGrid
          results={results}
          inlineFilters={inlineFilters}
          tiles={tiles}
          filters={filters}
          topInset={top.height ?? 0}
          header={isInLine ? header : undefined}
          onScroll={top.onScroll}
          onLoadMore={onLoadMore}
        />
      )}
      {hasBestSellers && answer.totalHits > 0 && !sort?.bestSellerActive && (
        <SortFilter enableSortFilter={() => filters.sortBy(SortOrder.BestSeller)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  top: { position: 'absolute', top: 0, start: 0, end: 0, zIndex: 1, pointerEvents: 'box-none' },
});
