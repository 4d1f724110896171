/*
 * Places the recommendations, the products to buy again and the favourites at the foot of the
 * basket. Selectors supply the products and the experiment's variant, and from these each render
 * decides between tabs and a plain stack. Under tabs, the favourites take the place of the
 * recommendations; otherwise they come last, below the products to buy again. Presses on a rail go
 * to the caller's `onAdd` or open the product, and `tracking` reports what the shopper did.
 */
import { Fragment, memo, type ReactNode, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { useLastKnown } from '#/components/hooks/useLastKnown';
import { TabMenuRails } from '#/components/organisms/TabMenuRails';
import { ProductRecommendationsComponent } from '#/components/recommendations/ProductRecommendationsComponent';
import { ListNamesForScreens } from '#/events/ListNamesForScreens';
import { CartUtils } from '#/features/cart/CartUtils';
import { FavouriteSelector } from '#/features/favourite/FavouriteSelector';
import { useModel } from '#/features/modelSelector';
import { ABTestSlotNode } from '#/features/recommendations/ABTestSlotNode';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import { UserSelector } from '#/features/user/UserSelector';
import { I18nService } from '#/i18n/I18nService';
import { openProduct } from '#/links/openProduct';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { basketEvents } from '../basketEvents';
import type { BasketTracking } from '../useBasketTracking';

const wishlistTab = 2;

interface Props {
  tracking: BasketTracking;
  /** Adds the product that a rail has just loaded. */
  onAdd: () => void;
  /** Draws the customer's favourites. */
  renderWishlist: (recommendationsPresent: boolean) => ReactNode;
}

/** More to buy, at the basket's foot. An experiment puts recommendations and favourites under two tabs. */
export const BasketRails = memo(function BasketRails({ tracking, onAdd, renderWishlist }: Props) {
  const navigation = useAppNavigation();
  // Any tab other than `wishlistTab` shows the recommendations, so they are what the shopper sees
  // first. The choice outlives a spell without tabs, because it is held here and not in the tab
  // bar.
  const [tabId, setTabId] = useState(1);
  // Every change of the basket asks for it again.
  const alsoLiked = useLastKnown(useModel(RecommendationSelector.getYouMayAlsoLikeForBasket));
  const bought = useModel(UserSelector.getBuyAgainProducts);
  // The title is written to the result of `copy`, so that the selected model keeps its own. The
  // memo hands the rail the same object until `bought` changes, and lets a missing model through
  // as it is.
  const buyAgain = useMemo(
    () => bought && Object.assign(ObjectMapper.copy(bought), { title: I18nService.t('common:BuyItAgain') }),
    [bought],
  );
  const variant = useSelector(RecommendationSelector.getWishlistInCart);
  const isUserLoggedIn = useSelector(UserSelector.isUserLoggedIn);
  const hasFavourites = useSelector(FavouriteSelector.getFavouriteProductsIds).length > 0;

  const recommendationsPresent = !!alsoLiked?.products.length;
  // All three conditions are needed: the variant that asks for tabs, at least one recommendation
  // and at least one favourite. If the recommendations are empty, for example, there is no tab bar
  // and the favourites move to the end.
  const isTabbed =
    variant?.slotNodeId === ABTestSlotNode.WishlistInCartTab && recommendationsPresent && hasFavourites;
  // The key keeps its choices when it changes place, as it does when the first recommendations arrive.
  const wishlist = isUserLoggedIn && hasFavourites && (
    <Fragment key="wishlist">{renderWishlist(recommendationsPresent)}</Fragment>
  );
  const rail = {
    isRecommendationCartEnabled: true,
    recAddToBasketTitle: I18nService.t('discovery:AddToBasket'),
    // Both rails share this handler, so a product opened from either one is reported by the same
    // event.
    onCmsRailPress(code: string, name: string): void {
      openProduct(navigation, { code, name, fromScreen: ListNamesForScreens.basket });
      tracking.send(basketEvents.recommendationOpened());
    },
  };

  return (
    <>
      {isTabbed && (
        <TabMenuRails
          items={CartUtils.getTabularHeadings()}
          selectedTab={tabId}
          onItemPress={({ id }) => {
            setTabId(id);
            // Only the favourites' tab is reported; going back to the recommendations just changes
            // the state.
            if (id === wishlistTab) tracking.send(basketEvents.wishlistTabChosen());
          }}
        />
      )}
      {isTabbed && tabId === wishlistTab ? (
        wishlist
      ) : (
        <ProductRecommendationsComponent
          {...rail}
          recommendations={alsoLiked}
          recommendationsScreenID="basket"
          showFooterDivider={false}
          onRailClicked={onAdd}
        />
      )}
      <ProductRecommendationsComponent
        {...rail}
        recommendations={buyAgain}
        recommendationsScreenID="home"
        isDividerPresent={false}
        onRailClicked={() => {
          // This rail reports a purchase event of its own after `onAdd`, while the recommendations
          // above call `onAdd` alone.
          onAdd();
          tracking.send(basketEvents.boughtAgain());
        }}
      />
      {!isTabbed && wishlist}
    </>
  );
});
