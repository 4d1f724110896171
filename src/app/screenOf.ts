import type { ScreenName } from '#/navigation/navigatorTree';
import type { Screen } from '#/screens/AreaScreens';
import { accountScreens } from '#/screens/account/accountScreens';
import { basketScreens } from '#/screens/basket/basketScreens';
import { blockingScreens } from '#/screens/blocking/blockingScreens';
import { favouritesScreens } from '#/screens/favourites/favouritesScreens';
import { giftCardsScreens } from '#/screens/giftCards/giftCardsScreens';
import { homeScreens } from '#/screens/home/homeScreens';
import { loyaltyScreens } from '#/screens/loyalty/loyaltyScreens';
import { notificationsScreens } from '#/screens/notifications/notificationsScreens';
import { onboardingScreens } from '#/screens/onboarding/onboardingScreens';
import { ordersScreens } from '#/screens/orders/ordersScreens';
import { paymentScreens } from '#/screens/payment/paymentScreens';
import { productScreens } from '#/screens/product/productScreens';
import { searchScreens } from '#/screens/search/searchScreens';
import { shippingScreens } from '#/screens/shipping/shippingScreens';
import { storesScreens } from '#/screens/stores/storesScreens';
import { walletScreens } from '#/screens/wallet/walletScreens';
import { webContentScreens } from '#/screens/webContent/webContentScreens';

// Every name is required, so a route without a screen does not compile.
const screens: Record<ScreenName, () => Screen> = {
  ...accountScreens,
  ...basketScreens,
  ...blockingScreens,
  ...favouritesScreens,
  ...giftCardsScreens,
  ...homeScreens,
  ...loyaltyScreens,
  ...notificationsScreens,
  ...onboardingScreens,
  ...ordersScreens,
  ...paymentScreens,
  ...productScreens,
  ...searchScreens,
  ...shippingScreens,
  ...storesScreens,
  ...walletScreens,
  ...webContentScreens,
};

export const screenOf = (name: ScreenName): Screen => screens[name]();
