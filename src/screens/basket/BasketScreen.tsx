/*
 * Shows the basket with its offers, summary and rails, and leads on to checkout. The cart comes
 * from the store and counts as loaded only when it is whole. The hooks for loading, entries and
 * checkout share one tracking object, and checkout also receives the loader and the entries'
 * `endWaits`. Their busy flags join those of the store in one spinner over the page. The list
 * itself is memoised, so a change of those flags alone does not rebuild it.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { BottomFunnelMessageView } from '#/components/checkout/BottomFunnelMessageView';
import { LiveChatButton } from '#/components/contact/LiveChatButton';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import { Page } from '#/components/page/Page';
import { useAddToBasketSheet } from '#/components/purchase/sheet/useAddToBasketSheet';
import { useRailAddition } from '#/components/purchase/useRailAddition';
import { BottomFunnelMessagePage } from '#/config/BottomFunnelMessagePage';
import { ConfigHelper } from '#/config/ConfigHelper';
import { CartSelector } from '#/features/cart/CartSelector';
import type { Cart } from '#/features/cart/models/Cart';
import { LoyaltySelector } from '#/features/loyalty/LoyaltySelector';
import { useModel } from '#/features/modelSelector';
import { UserSelector } from '#/features/user/UserSelector';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { BasketHeader } from './BasketHeader';
import type { BasketParams } from './BasketParams';
import { CheckoutArea } from './checkout/CheckoutArea';
import { useCheckout } from './checkout/useCheckout';
import { EmptyBasket } from './EmptyBasket';
import { BasketList } from './entries/BasketList';
import { useEntries } from './entries/useEntries';
import { BasketSummary } from './offers/BasketSummary';
import { FreeShippingBanner } from './offers/FreeShippingBanner';
import { MissedOffersCard } from './offers/MissedOffersCard';
import { OrderPromotionCard } from './offers/OrderPromotionCard';
import { BasketRails } from './rails/BasketRails';
import { WishlistInBasket } from './rails/WishlistInBasket';
import { useBasketLoading } from './useBasketLoading';
import type { BasketState } from './useBasketStore';
import { useBasketTracking } from './useBasketTracking';

/**
 * One answer for five kinds of request. `useSelector` compares only the result, so when one
 * request ends as another begins and the result stays true, the screen is not drawn again on this
 * account.
 */
const isRequestOut = (state: BasketState) =>
  CartSelector.getCartLoading(state) ||
  CartSelector.getCreateCartLoading(state) ||
  CartSelector.getApplyVoucherLoading(state) ||
  CartSelector.getDeleteVoucherLoading(state) ||
  LoyaltySelector.payWithLoyaltyLoading(state);

/**
 * Stands outside the component to keep one identity, so the memoised content below need not list
 * it among its dependencies.
 */
const renderWishlist = (recommendationsPresent: boolean) => (
  <WishlistInBasket recommendationsPresent={recommendationsPresent} />
);

export function BasketScreen({ navigation, route: { params } }: ScreenProps<BasketParams>) {
  const held = useModel(CartSelector.getBasketData);
  // A cart that is held but not whole is treated as not loaded: neither the list nor the checkout
  // area is drawn from it.
  const basket = held?.isWhole ? held : undefined;
  const error = useSelector(CartSelector.getCartError);
  const isWaiting = useSelector(isRequestOut);
  const isCustomer = useSelector(UserSelector.isUserLoggedIn);

  const tracking = useBasketTracking();
  // The second argument is true only for a cart that is held but not whole. It is false both when
  // there is no cart and when the cart is complete.
  const { load, skipNextLoad } = useBasketLoading(tracking, !!held && !basket);
  const entries = useEntries(tracking);
  // Comes after the loading and entries hooks because it takes `load` and `endWaits` from them.
  const checkout = useCheckout({ tracking, params, isLoaded: !!basket, load, endWaits: entries.endWaits });
  const sheet = useAddToBasketSheet({ isBuyAgain: true });
  const addition = useRailAddition('BasketScreen', sheet.open);
  // Covers the spinner and also disables checkout. An addition from a rail is not part of it and
  // joins only at the spinner.
  const isBusy = isWaiting || entries.isBusy || checkout.isBusy;

  // Spinners come and go without the list being drawn again.
  const content = useMemo(
    () =>
      basket && (
        <>
          <BottomFunnelMessageView
            message={ConfigHelper.bottomFunnelMessage(BottomFunnelMessagePage.basketPage)}
          />
          <BasketList
            basket={basket}
            waiting={entries.waiting}
            actions={entries.actions}
            above={<Offers basket={basket} />}
            below={
              <>
                <BasketSummary basket={basket} tracking={tracking} closeEmiToolTip={skipNextLoad} />
                <BasketRails tracking={tracking} onAdd={addition.run} renderWishlist={renderWishlist} />
              </>
            }
          />
        </>
      ),
    [basket, entries.waiting, entries.actions, tracking, skipNextLoad, addition.run],
  );

  // While no whole cart is there, `hasEntries` is undefined, which is not `false`, so the empty
  // view stays away and so does the checkout area. A whole cart without entries brings up
  // `EmptyBasket`, with its sign-in line for guests only. One with entries brings the list and the
  // checkout area.
  return (
    <Page
      header={<BasketHeader />}
      cover={
        <>
          <SpinnerOverlay visible={isBusy || addition.isBusy} />
          {sheet.view}
        </>
      }
    >
      <View style={styles.body}>
        <ContentStateView
          error={error}
          onErrorPress={load}
          empty={basket?.hasEntries === false}
          renderEmpty={
            <EmptyBasket
              onShopPress={() => navigation.navigate(RouteNames.home)}
              onSignInPress={isCustomer ? undefined : () => navigation.navigate(RouteNames.signIn)}
            />
          }
          renderComponent={content}
        />
      </View>
      {basket?.hasEntries && (
        <CheckoutArea total={basket.totalPrice} isDisabled={isBusy} onProceed={checkout.proceed} />
      )}
      <LiveChatButton containerStyle={styles.chat} />
    </Page>
  );
}

/**
 * Scrolls with the list as its upper part. The banner for free shipping is left out when the cart
 * has `isHaveVprtProduct` set, while the two cards get the cart in either case.
 */
const Offers = ({ basket }: { basket: Cart }) => (
  <>
    {!basket.isHaveVprtProduct && <FreeShippingBanner basketData={basket} />}
    <MissedOffersCard basketData={basket} />
    <OrderPromotionCard basketData={basket} />
  </>
);

const styles = StyleSheet.create({
  body: { flex: 1 },
  chat: { bottom: PlatformUtils.isIOS() ? 120 : 110 },
});
