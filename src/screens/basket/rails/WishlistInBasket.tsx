/*
 * Shows a customer's favourites inside the basket, provided that an experiment has picked this
 * customer. The outer component asks for the decision and dispatches it; the selector then returns
 * a variant, and only that mounts `Favourites`. So the hooks that load the favourites do not run
 * for anyone without a variant. The inner component draws the loaded products, offers further
 * pages up to a configured limit, and covers itself with an overlay while a page or a row is busy.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Button } from '#/components/atoms/Button';
import { Divider } from '#/components/atoms/Divider';
import { Spinner } from '#/components/atoms/Spinner';
import { Text } from '#/components/atoms/Text';
import { FavouriteListItem } from '#/components/favourites/FavouriteListItem';
import { useFavouritePages } from '#/components/favourites/useFavouritePages';
import { useFavouriteRows } from '#/components/favourites/useFavouriteRows';
import { useIsInFront } from '#/components/hooks/useIsInFront';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import { useExperiments } from '#/components/recommendations/useExperiments';
import { ConfigHelper } from '#/config/ConfigHelper';
import { ABTestSlotNode } from '#/features/recommendations/ABTestSlotNode';
import { Pages } from '#/features/recommendations/Pages';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import { I18nService } from '#/i18n/I18nService';
import { theme } from '#/theme/theme';

const { colors, layout } = theme;
const { t } = I18nService;
/**
 * Either placement, the plain list or the tab, is enough to show the favourites. These constants
 * stand outside the component, so the hook gets the same objects on every render.
 */
const slots = [ABTestSlotNode.WishlistInCartList, ABTestSlotNode.WishlistInCartTab];
const question = {
  pageType: Pages.BASKET,
  customVariables: [{ variable: 'ABTest', value: 'WishlistInCart' }],
};

/** The favourites that are in stock, for those whom an experiment has chosen. Each visit asks until it has. */
export function WishlistInBasket({ recommendationsPresent }: { recommendationsPresent: boolean }) {
  const dispatch = useDispatch();
  const variant = useSelector(RecommendationSelector.getWishlistInCart);
  // There is no question while the basket is behind another screen or once a variant is known.
  useExperiments(useIsInFront() && !variant ? question : undefined, slots, (decisions) => {
    // A decision that is not a variant is not dispatched, so `variant` stays unset and the list
    // stays hidden. If both slots have one, the action for the tab is dispatched last.
    for (const slot of slots)
      if (decisions[slot]?.isVariant)
        dispatch(RecommendationActions.abTestForWishlistInCartResolved(decisions[slot].action));
  });
  if (!variant) return null;
  // Under a tab the title is left out. The variant for tabs falls back to a plain list when there
  // are no recommendations to fill the other tab, and the list then needs its title again.
  const isUnderTab = variant.slotNodeId === ABTestSlotNode.WishlistInCartTab && recommendationsPresent;
  return <Favourites hasTitle={!isUnderTab} />;
}

function Favourites({ hasTitle }: { hasTitle: boolean }) {
  const { products, isLoading, reachedMaxPage, onLoadProducts } = useFavouritePages(true);
  const rows = useFavouriteRows(true);
  // While the first page loads, only a spinner is shown. If loading ends with no product, the
  // result is `false`, which React draws as nothing, so no header stands above an empty list.
  if (products.length === 0) return isLoading && <Spinner style={styles.spinner} />;
  // The limit decides whether to offer another page, but does not shorten what has arrived. With a
  // limit of 10 and 8 products loaded, the button is still there; if the next page brings 8 more,
  // all 16 are drawn and the button goes.
  const hasMore = !reachedMaxPage && products.length < ConfigHelper.getWishlistConfig().maxProductsInCart;

  // A product that has moved to the basket keeps its place as a line of text, so the rows below it
  // do not lose their order. The button and the divider give way to the spinner while a further
  // page loads.
  return (
    <View>
      <View style={styles.header}>
        {hasTitle && (
          <Text type="large" textType="bold" accessibilityRole="header">
            {t('checkOut:fromYourSavedFavourites')}
          </Text>
        )}
        <Text type="small" style={styles.gray}>
          {t('checkOut:showingOnlyInstockItems')}
        </Text>
      </View>
      {products.map((product) =>
        product.moveToBasket ? (
          <Text key={product.id} type="small" style={styles.moved}>
            {`${product.name} `}
            <Text type="small" style={styles.gray}>
              {t('checkOut:hasMovedToYourBasket')}
            </Text>
          </Text>
        ) : (
          <FavouriteListItem key={product.id} favourite={product} handlers={rows.handlers} isWishlistInCart />
        ),
      )}
      {isLoading && <Spinner style={styles.spinner} />}
      {!isLoading && hasMore && (
        <Button
          type="link"
          title={t('common:loadMoreProducts')}
          textType="bold"
          icon="chevron-down"
          iconRight
          containerStyle={styles.more}
          onPress={onLoadProducts}
          testIdButton="btnLoadMoreProducts"
        />
      )}
      {!isLoading && <Divider containerStyles={styles.divider} />}
      <SpinnerOverlay visible={isLoading || rows.isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 4, paddingHorizontal: layout.screenPadding, paddingTop: 16, paddingBottom: 8 },
  gray: { color: colors.gray },
  moved: {
    marginHorizontal: layout.screenPadding,
    marginVertical: 8,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.lightGray,
  },
  spinner: { marginVertical: 16 },
  more: { justifyContent: 'center', gap: 4 },
  divider: { marginHorizontal: layout.screenPadding, marginVertical: 8 },
});
