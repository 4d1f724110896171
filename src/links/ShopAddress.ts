import { ConfigHelper } from '#/config/ConfigHelper';
import { StringUtils } from '#/utils/StringUtils';
import { GroupSites } from './GroupSites';
import { isKnownHost } from './isKnownHost';
import { LinkTests } from './LinkTests';

/** An address from outside, parsed; nothing when it cannot be read. */
function read(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

/** So many letters fit into a header. */
const longestHost = 24;

const comparable = StringUtils.stripUATCredentialsFromURLIfPresent;

/** With and without "www." the site is the same. */
const bothNames = ({ protocol, host }: URL): readonly string[] => {
  const name = host.replace(/^www\./, '');
  return [`${protocol}//${name}`, `${protocol}//www.${name}`];
};

/** Which addresses are the storefront's own. */
export const ShopAddress = {
  /** Only pages from here are told who the shopper is, and only their messages count. */
  origins: (): readonly string[] =>
    [ConfigHelper.getHtmlDomainName(), ConfigHelper.getBaseUrl]
      .map(read)
      .flatMap((site) => (site && /^https?:$/.test(site.protocol) ? bothNames(site) : [])),
  isOwn(url: string): boolean {
    const page = read(url);
    return !!page && ShopAddress.origins().includes(`${page.protocol}//${page.host}`);
  },
  /** Whether the page belongs to a site that nobody here names. A path is the storefront's. */
  isStrangers: (url: string): boolean => /^https?:\/\//i.test(url) && !isKnownHost(read(url)?.hostname ?? ''),
  /** The host of a page that is not the group's. Of a long one the end counts: anybody can choose its beginning. */
  foreignHost(url: string): string | undefined {
    const host = read(url)?.hostname ?? '';
    if (ShopAddress.isOwn(url) || GroupSites.hold(`https://${host}`)) return undefined;
    return host.length > longestHost ? `…${host.slice(-longestHost)}` : host;
  },
  /** Where the web site asks who the shopper is. */
  isSignIn: (url: string): boolean => GroupSites.isShopLink(url) && LinkTests.isLoginUrl(url),
  /** Whether the page belongs to the storefront of the shopper's country and language. */
  isInStorefront: (url: string): boolean =>
    ShopAddress.isOwn(url) &&
    !!read(url)?.pathname.startsWith(read(ConfigHelper.getHtmlDomainName())?.pathname ?? '/'),

  /** The front page in either language, whatever a campaign has added to its address. */
  isRootUrl(url: string): boolean {
    const [, country = ''] = read(ConfigHelper.getHtmlDomainName())?.pathname.split('/') ?? [];
    const front = new RegExp(`^(/${country}(/(en|ar))?)?/?$`);
    return ShopAddress.isOwn(url) && front.test(read(url)?.pathname ?? '');
  },
  isURLEqualToDomainOrBaseURL: (url: string): boolean =>
    [ConfigHelper.getHtmlDomainName(), ConfigHelper.getBaseUrl].map(comparable).includes(comparable(url)),

  /** The staging site's rating page asks for the site's own name and password. No other site ever gets them. */
  getPolishedUrl(url: string): string {
    const page = read(url);
    const site = read(ConfigHelper.getHtmlDomainName());
    if (!site?.username || !page || !LinkTests.isNpsCaptureReturnUrl(url) || !ShopAddress.isOwn(url))
      return url;
    page.username = site.username;
    page.password = site.password;
    return page.href;
  },
};
