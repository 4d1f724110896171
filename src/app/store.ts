import { applyMiddleware, combineReducers, legacy_createStore as createReduxStore, type Store } from 'redux';
import { lateWorkflows } from '#/boot/lateWorkflows';
import { cartReducer } from '#/features/cart/CartReducer';
import { conceptReducer } from '#/features/concept/ConceptReducer';
import { favouriteReducer } from '#/features/favourite/FavouriteReducer';
import { giftCardReducer } from '#/features/giftCard/GiftCardReducer';
import { homeReducer } from '#/features/home/HomeReducer';
import { loyaltyReducer } from '#/features/loyalty/LoyaltyReducer';
import { networkReducer } from '#/features/network/NetworkReducer';
import { notificationReducer } from '#/features/notification/NotificationReducer';
import { orderReducer } from '#/features/order/OrderReducer';
import { preCheckoutReducer } from '#/features/preCheckout/PreCheckoutReducer';
import { productDetailReducer } from '#/features/product/ProductReducer';
import { recommendationReducer } from '#/features/recommendations/RecommendationReducer';
import { referralReducer } from '#/features/referral/ReferralReducer';
import { searchReducer } from '#/features/search/SearchReducer';
import { storeLocatorReducer } from '#/features/storeLocator/StoreLocatorReducer';
import { subscriptionReducer } from '#/features/subscription/SubscriptionReducer';
import { userReducer } from '#/features/user/UserReducer';
import { lateSagaMiddleware } from './lateSagaMiddleware';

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

/** The workflows are the only middleware: the usual check for plain values would refuse actions with callbacks. */
export const createStore = (): Store =>
  createReduxStore(rootReducer, applyMiddleware(lateSagaMiddleware(lateWorkflows))) as Store;
