import { applyMiddleware, combineReducers, legacy_createStore as createReduxStore, type Store } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { all, fork } from 'redux-saga/effects';
import { watchAnalytics } from '#/analytics/AnalyticsSaga';
import { cartReducer } from '#/features/cart/CartReducer';
import { watchCart } from '#/features/cart/CartSaga';
import { conceptReducer } from '#/features/concept/ConceptReducer';
import { watchConcept } from '#/features/concept/ConceptSaga';
import { favouriteReducer } from '#/features/favourite/FavouriteReducer';
import { watchFavourite } from '#/features/favourite/FavouriteSaga';
import { giftCardReducer } from '#/features/giftCard/GiftCardReducer';
import { watchGiftCard } from '#/features/giftCard/GiftCardSaga';
import { homeReducer } from '#/features/home/HomeReducer';
import { watchGetCMSPageData } from '#/features/home/HomeSaga';
import { loyaltyReducer } from '#/features/loyalty/LoyaltyReducer';
import { watchLoyalty } from '#/features/loyalty/LoyaltySaga';
import { networkReducer } from '#/features/network/NetworkReducer';
import { notificationReducer } from '#/features/notification/NotificationReducer';
import { watchNotifications } from '#/features/notification/NotificationSaga';
import { orderReducer } from '#/features/order/OrderReducer';
import { watchOrder } from '#/features/order/OrderSaga';
import { preCheckoutReducer } from '#/features/preCheckout/PreCheckoutReducer';
import { watchGetPreCheckoutBasketData } from '#/features/preCheckout/PreCheckoutSaga';
import { productDetailReducer } from '#/features/product/ProductReducer';
import { watchGetProductData } from '#/features/product/ProductSaga';
import { recommendationReducer } from '#/features/recommendations/RecommendationReducer';
import { watchRecommendations } from '#/features/recommendations/RecommendationSaga';
import { referralReducer } from '#/features/referral/ReferralReducer';
import { watchGetReferralData } from '#/features/referral/ReferralSaga';
import { searchReducer } from '#/features/search/SearchReducer';
import { watchSearch } from '#/features/search/SearchSaga';
import { storeLocatorReducer } from '#/features/storeLocator/StoreLocatorReducer';
import { watchStoreLocator } from '#/features/storeLocator/StoreLocatorSaga';
import { subscriptionReducer } from '#/features/subscription/SubscriptionReducer';
import { watchSubscriptions } from '#/features/subscription/SubscriptionSaga';
import { userReducer } from '#/features/user/UserReducer';
import { watchUser } from '#/features/user/UserSaga';

export const rootReducer = combineReducers({
  cart: cartReducer,
  concept: conceptReducer,
  favourite: favouriteReducer,
  giftCard: giftCardReducer,
  home: homeReducer,
  loyalty: loyaltyReducer,
  network: networkReducer,
  notification: notificationReducer,
  order: orderReducer,
  preCheckoutDetails: preCheckoutReducer,
  product: productDetailReducer,
  recommendations: recommendationReducer,
  referral: referralReducer,
  search: searchReducer,
  storeLocator: storeLocatorReducer,
  subscription: subscriptionReducer,
  user: userReducer,
});

export type AppState = ReturnType<typeof rootReducer>;

const watchers = [
  watchAnalytics,
  watchCart,
  watchConcept,
  watchFavourite,
  watchGetCMSPageData,
  watchGetPreCheckoutBasketData,
  watchGetProductData,
  watchGetReferralData,
  watchGiftCard,
  watchLoyalty,
  watchNotifications,
  watchOrder,
  watchRecommendations,
  watchSearch,
  watchStoreLocator,
  watchSubscriptions,
  watchUser,
];

export function* rootSaga() {
  yield all(watchers.map((watcher) => fork(watcher)));
}

/** Actions carry callbacks and slices hold models: the workflows are the only middleware. */
export function createStore(): Store {
  const workflows = createSagaMiddleware();
  const store = createReduxStore(rootReducer, applyMiddleware(workflows)) as Store;
  workflows.run(rootSaga);
  return store;
}
