import type { AreaScreens } from '../AreaScreens';
import { AddGiftCardScreen } from './add/AddGiftCardScreen';
import { GiftCardLandingScreen } from './landing/GiftCardLandingScreen';
import { GiftCardListScreen } from './list/GiftCardListScreen';
import { GiftCardAddContactDetailsScreen } from './sender/GiftCardAddContactDetailsScreen';

export const giftCardsScreens = {
  GiftCardLandingScreen: () => GiftCardLandingScreen,
  AddGiftCardScreen: () => AddGiftCardScreen,
  GiftCardListScreen: () => GiftCardListScreen,
  GiftCardAddContactDetailsScreen: () => GiftCardAddContactDetailsScreen,
} satisfies AreaScreens;
