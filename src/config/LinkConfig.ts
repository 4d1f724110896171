import { ContentConfig } from './ContentConfig';
import { asText, own } from './configValues';
import { mapDirections } from './deployment';

type SocialColor =
  'lightBlueWhite' | 'whitishBlue' | 'skyBlue' | 'whitishSkyBlue' | 'lightRed' | 'whitishYellow';

export interface SocialLink {
  readonly name: 'facebook' | 'twitter' | 'instagram' | 'directions';
  readonly type: 'social' | 'location';
  readonly color: string;
  readonly backgroundColor: string;
  readonly url: string;
  readonly display: boolean;
}

const isWebAddress = (address: string): boolean => /^https?:\/\//.test(address);

/** Where the backend and the storefront's web pages are, and how a product is shared. */
export abstract class LinkConfig extends ContentConfig {
  /** Paths are put behind these: a blank that was typed there would lead nowhere. */
  private address(key: 'hostName' | 'baseUrlSecure' | 'htmlDomainName'): string {
    return this.text(key).trim();
  }
  get getBaseUrl(): string {
    return this.address('hostName');
  }
  get baseVersion(): string {
    return this.text('baseVersion');
  }
  get baseUrlSecure(): string {
    return this.address('baseUrlSecure');
  }
  get getMyAccountAddCardBaseUrl(): string {
    return `${this.getBaseUrl}/my-account/payment-details`;
  }
  get getPaymentAddCardBaseUrl(): string {
    return `${this.getBaseUrl}/checkout/payment-method/billingPage`;
  }

  getHtmlDomainName = (): string => this.address('htmlDomainName');
  getClickCollectLink = (): string => this.getHtmlDomainName() + this.text('clickCollectUrl');
  getCatalogURL = (): string => `${this.getHtmlDomainName()}/catalogue`;
  getHelpShippingURL = (): string => `${this.getHtmlDomainName()}/helpShipping`;
  getHelpReturnLink = (): string => this.text('helpReturnPolicy');
  getHelpCentreLink = (): string => this.text('helpCentreURLFormat');
  /** The help centre tells about returns where a storefront has no page of its own for them. */
  getReturnsPolicyLink = (): string => this.getHelpReturnLink() || this.getHelpCentreLink();
  getThankYouPageReferralLink = (): string => this.text('thankYouPageReferralLearnMore');

  getStaticUrls = (): unknown => this.getConfigValueForKey('staticUrls');
  private get blog(): unknown {
    return this.getValueBasedOnPlatform(this.field('staticUrls', 'webComponent'));
  }
  getBlogUrl = (): string => asText(this.getValueForKey(this.blog, 'link'));
  isBlogVisible = (): boolean => Boolean(own(this.blog, 'isVisible'));
  getBlogURL = (): string => this.text('blogURL');
  getStaticWebURL = (slotId: string): string => this.fieldText('staticWebURL', slotId);
  getGoogleUrl = (): string => this.text('googleMapsUrl') || mapDirections;
  getNotificationCenterDeepLinkUrlPrefix = (): string => this.text('notificationCenterDeepLinkUrlPrefix');
  getNotificationCentre = (): unknown => this.getConfigValueForKey('notificationCenter');

  /** The link scheme of a sibling brand's app. */
  getUrlSchemeForConcept = (concept: string): string => `tv${concept.toLowerCase()}ae://?`;
  getSocialMediaSchemeUrl(address: string): string {
    if (address.includes('twitter')) return 'twitter://user?screen_name=';
    return address.includes('instagram') ? 'instagram://user?username=' : '';
  }
  getSocialUrl(colors: Readonly<Record<SocialColor, string>>): readonly SocialLink[] {
    const social = (name: SocialLink['name'], key: string, color: string, backgroundColor: string) => {
      const link = this.field('mediaLinks', key);
      const url = asText(this.getValueForKey(link, 'link'));
      const display = Boolean(own(link, 'isEnabled'));
      return { name, type: 'social', color, backgroundColor, url, display } as const;
    };
    return [
      social('facebook', 'fbLink', colors.lightBlueWhite, colors.whitishBlue),
      social('twitter', 'twitterLink', colors.skyBlue, colors.whitishSkyBlue),
      social('instagram', 'instaLink', colors.lightRed, colors.whitishYellow),
      { name: 'directions', type: 'location', color: '', backgroundColor: '', url: '', display: false },
    ];
  }

  isSEOProductURLEnabled = (): boolean => this.isOn('isSEOProductURLEnabled');
  getProductShareUrl = (product: string): string =>
    this.isSEOProductURLEnabled()
      ? this.getSEOProductShareURL(product)
      : `${this.getHtmlDomainName()}/p/${product}`;
  getSEOProductShareURL(address: string): string {
    if (address.includes('/p/')) return this.shareURLForOldProductId(address);
    if (isWebAddress(address) && address.endsWith('html')) return this.shareURLWithDomain(address);
    return `${this.getHtmlDomainName()}/${this.getSEOProductURL(address)}`;
  }
  /** Puts country and language in front of the product's path. */
  shareURLWithDomain(address: string): string {
    const pieces = address.split('/buy');
    if (pieces.length < 2) return address;
    return `${pieces[0]}/${this.countryCode}/${this.language}/buy${pieces.at(-1)}`;
  }
  shareURLForOldProductId = (address: string): string =>
    isWebAddress(address) ? address : `${this.getHtmlDomainName()}/p/${address}`;
  getSEOProductURL = (address: string): string => address.split('/').at(-1) ?? '';
}
