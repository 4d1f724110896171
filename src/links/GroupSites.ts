import type { Brand } from '#/config/brands';
import { ConfigHelper } from '#/config/ConfigHelper';
import { COUNTRIES, type CountryCode } from '#/config/countryFacts';
import { contentOrigin, loyaltyOrigin, shopDomain, shopOrigin, staging } from '#/config/deployment';
import { homeRegions } from '#/platform/settings/appIdentity';
import { buildSettings } from '#/platform/settings/buildSettings';
import { ownPath } from './ownPath';

const brands = Object.keys(homeRegions) as Brand[];
const countries = Object.keys(COUNTRIES) as CountryCode[];

/** With and without "www." the site is the same. */
const hostOf = (address: string): string =>
  /^[^/?#]*:\/\/(?:[^/?#]*@)?(?:www\.)?([^/?#:]*)/i.exec(address)?.[1].toLowerCase() ?? '';

/** Staging, help and blog lie below them. */
const domains = [
  ...brands.flatMap((brand) => countries.map((country) => shopDomain(brand, country))),
  ...[contentOrigin, loyaltyOrigin].map(hostOf),
];

const openShop = () => [ConfigHelper.getHtmlDomainName(), ConfigHelper.getBaseUrl];

/** Where the words of the shop's paths mean what they mean in the shop. */
export const GroupSites = {
  /** The configuration names strangers too, such as the social networks: only its storefront counts. */
  hold(address: string): boolean {
    const host = hostOf(address);
    const linked = buildSettings.LINK_HOSTS?.split(',').map((name) => `https://${name}`) ?? [];
    return (
      domains.some((domain) => host === domain || host.endsWith(`.${domain}`)) ||
      (host !== '' && [...openShop(), ...linked].map(hostOf).includes(host))
    );
  },
  /** Whether a web page's link leads into the brand's shop, of whichever country: other sites have a search too. */
  isShopLink(url: string): boolean {
    const brand = ConfigHelper.getConcept() as Brand;
    const shops = countries.flatMap((country) => [
      shopOrigin(brand, country),
      staging.shopOrigin(brand, country),
    ]);
    const host = hostOf(url);
    return (
      ownPath(url).startsWith('/') || (host !== '' && [...openShop(), ...shops].map(hostOf).includes(host))
    );
  },
};
