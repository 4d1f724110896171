import { applyMiddleware, combineReducers, legacy_createStore as createReduxStore, type Store } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { all, fork } from 'redux-saga/effects';
import { watchAnalytics } from '#/analytics/AnalyticsSaga';
import { cartReducer } from '#/features/cart/CartReducer';
import { conceptReducer } from '#/features/concept/ConceptReducer';
import { favouriteReducer } from '#/features/favourite/FavouriteReducer';
import { giftCardReducer } from '#/features/giftCard/GiftCardReducer';
import { homeReducer } from '#/features/home/HomeReducer';
import { watchGetCMSPageData } from '#/features/home/HomeSaga';
import { loyaltyReducer } from '#/features/loyalty/LoyaltyReducer';
import { networkReducer } from '#/features/network/NetworkReducer';
import { orderReducer } from '#/features/order/OrderReducer';
import { preCheckoutReducer } from '#/features/preCheckout/PreCheckoutReducer';
import { referralReducer } from '#/features/referral/ReferralReducer';
import { storeLocatorReducer } from '#/features/storeLocator/StoreLocatorReducer';
import { subscriptionReducer } from '#/features/subscription/SubscriptionReducer';
import { userReducer } from '#/features/user/UserReducer';
import { watchUser } from '#/features/user/UserSaga';
import { laterSlices } from './laterSlices';

export const rootReducer = combineReducers({
  ...laterSlices,
  cart: cartReducer,
  concept: conceptReducer,
  favourite: favouriteReducer,
  giftCard: giftCardReducer,
  home: homeReducer,
  loyalty: loyaltyReducer,
  network: networkReducer,
  order: orderReducer,
  preCheckoutDetails: preCheckoutReducer,
  referral: referralReducer,
  storeLocator: storeLocatorReducer,
  subscription: subscriptionReducer,
  user: userReducer,
});

export type AppState = ReturnType<typeof rootReducer>;

const watchers = [watchAnalytics, watchGetCMSPageData, watchUser];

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
