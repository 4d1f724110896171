import { checkOut } from './texts/checkOut';
import { common } from './texts/common';
import { discovery } from './texts/discovery';
import { fodel } from './texts/fodel';
import { giftCard } from './texts/giftCard';
import { myAccount } from './texts/myAccount';
import { onBoarding } from './texts/onBoarding';
import { screenTitle } from './texts/screenTitle';

/** Every text of the app: group, key, then English and Arabic side by side. */
export const translations = {
  common,
  screenTitle,
  onBoarding,
  checkOut,
  discovery,
  myAccount,
  fodel,
  giftCard,
};
