import { RouteNames } from '#/navigation/RouteNames';

export interface MenuEntry {
  readonly navigationData: string;
  readonly nodeType?: string;
  readonly childNodes?: readonly unknown[];
}

const screens = new Map<string, string>([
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

/** The screen of the account tab that a row opens; none for a row that does something else. */
export function menuTarget(entry: MenuEntry): { name: string; params?: { data: MenuEntry } } | undefined {
  const name = screens.get(entry.navigationData);
  if (name) return { name };
  const hasLevel = entry.nodeType === 'STATIC' && !!entry.childNodes?.length;
  return hasLevel ? { name: RouteNames.myAccountSubScreen, params: { data: entry } } : undefined;
}
