import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import type { NavigationModel } from '../home/models/NavigationModel';
import { navigationDrawer } from '../home/navigationDrawer';

const rows = [
  ['AccountSettings', 'accountSettings', 'legacy-my-account'],
  ['/AddressBook', 'addressBook', 'address-book'],
  ['OrderHistory', 'orderHistory', 'orders'],
  ['Communications', 'communications', 'communication'],
  ['Payment', 'payment', 'payment'],
  ['MyCredit', 'myCredit', 'my-credit'],
  ['MyReferrals', 'my_referrals', 'referrals'],
  ['ClickCollect', 'clickCollect', 'click-collect'],
  ['Reviews', 'reviews', 'reviews'],
] as const;

const loyaltyRow = () =>
  ConfigHelper.getRegion().toLowerCase() === 'in'
    ? (['Loyalty', 'torvaneRewards', 'torvane-reward'] as const)
    : (['Loyalty', 'veloraRewards', 'velora'] as const);

/** A page of the web site, for the in-app web view. */
const page = (nodeId: string, title: string, navigationData: string) => ({
  newFlag: false,
  nodeId,
  nodeType: 'STATIC',
  title,
  navigationData,
});

const aboutNimbra = ['About Nimbra', 'عن نيمبرا'];

/** What the account tab lists. */
export const MyAccountUtils = {
  getMyAccountNavigation: () =>
    [...rows, loyaltyRow()]
      .filter(([navigationData]) => navigationData !== 'ClickCollect' || ConfigHelper.hasCollection())
      .map(([navigationData, title, iconLeft]) => ({
        navigationData,
        title: I18nService.t(`myAccount:${title}`),
        iconLeft,
      })),
  /** It changes the tree it is given. */
  getNavigationDrawer: (tree: NavigationModel | undefined) => tree && navigationDrawer(tree),

  get contactUs() {
    return page('contact-us', I18nService.t('myAccount:contactUs'), '/contact');
  },
  get termAndCondition() {
    return page('torvaneshops-tnc', I18nService.t('checkOut:termsAndConditions'), '/termsandconditions');
  },

  /** In Bahrain that brand trades under another name. */
  getAboutUsTitle: ({ title }: { readonly title: string }): string =>
    ConfigHelper.getCountryCode().toLowerCase() === 'bh' && aboutNimbra.includes(title)
      ? I18nService.t('myAccount:aboutElphin')
      : title,
};
