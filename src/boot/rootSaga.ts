import { all, fork } from 'redux-saga/effects';
import { watchAnalytics } from '#/analytics/AnalyticsSaga';
import { watchCart } from '#/features/cart/CartSaga';
import { watchConcept } from '#/features/concept/ConceptSaga';
import { watchFavourite } from '#/features/favourite/FavouriteSaga';
import { watchGiftCard } from '#/features/giftCard/GiftCardSaga';
import { watchGetCMSPageData } from '#/features/home/HomeSaga';
import { watchLoyalty } from '#/features/loyalty/LoyaltySaga';
import { watchNotifications } from '#/features/notification/NotificationSaga';
import { watchOrder } from '#/features/order/OrderSaga';
import { watchGetPreCheckoutBasketData } from '#/features/preCheckout/PreCheckoutSaga';
import { watchGetProductData } from '#/features/product/ProductSaga';
import { watchRecommendations } from '#/features/recommendations/RecommendationSaga';
import { watchGetReferralData } from '#/features/referral/ReferralSaga';
import { watchSearch } from '#/features/search/SearchSaga';
import { watchStoreLocator } from '#/features/storeLocator/StoreLocatorSaga';
import { watchSubscriptions } from '#/features/subscription/SubscriptionSaga';
import { watchUser } from '#/features/user/UserSaga';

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
