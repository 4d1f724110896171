import { RouteNames } from '#/navigation/RouteNames';
import type { PlainRoute } from '#/navigation/ScreenParams';

/** The screens of the account tab, by what a row of its menu holds. */
export const menuRoutes: ReadonlyMap<string, PlainRoute> = new Map([
  ['AccountSettings', RouteNames.accountSetting],
  ['/AddressBook', RouteNames.myAccountAddressBook],
  ['OrderHistory', RouteNames.orderHistory],
  ['Communications', RouteNames.communications],
  ['Payment', RouteNames.myAccountPayment],
  ['MyCredit', RouteNames.myCredit],
  ['MyReferrals', RouteNames.referral],
  ['ClickCollect', RouteNames.clickCollect],
  ['Reviews', RouteNames.reviewScreen],
  ['ChangeCountry', RouteNames.selectCountry],
  ['NotificationsSettings', RouteNames.myAccountNotificationsSettingScreen],
  ['/storelocator', RouteNames.myAccountStoreLocator],
  ['/store_locator', RouteNames.myAccountStoreLocator],
  ['/store-locator', RouteNames.myAccountStoreLocator],
]);
