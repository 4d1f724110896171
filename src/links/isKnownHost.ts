import type { Brand } from '#/config/brands';
import { ConfigHelper } from '#/config/ConfigHelper';
import { COUNTRIES, type CountryCode } from '#/config/countryFacts';
import {
  appStores,
  attributionHosts,
  blocksOrigin,
  blogOrigin,
  contentOrigin,
  helpOrigin,
  loyaltyOrigin,
  shopOrigin,
} from '#/config/deployment';
import { homeRegions } from '#/platform/settings/appIdentity';
import { buildSettings } from '#/platform/settings/buildSettings';

const brands = Object.keys(homeRegions) as Brand[];
const countries = Object.keys(COUNTRIES) as CountryCode[];

/** The group's sites. The configuration names only those of the storefront that is open. */
const groupSites = (): readonly string[] => [
  ...brands.flatMap((brand) => [blogOrigin(brand), blocksOrigin(brand)]),
  ...brands.flatMap((brand) =>
    countries.flatMap((country) => [shopOrigin(brand, country), helpOrigin(brand, country)]),
  ),
  contentOrigin,
  loyaltyOrigin,
  ...Object.values(appStores),
];

const withoutWww = (host: string): string => host.toLowerCase().replace(/^www\./, '');

/** Whether configuration, deployment or build name the host: such pages the app shows to whoever asks. */
export function isKnownHost(host: string): boolean {
  const addresses = JSON.stringify([ConfigHelper.config, groupSites()]);
  const named = [...addresses.matchAll(/\/\/(?:[^/?#"\\@]*@)?([^/?#:"\\]+)/g)].map(([, found]) => found);
  const linked = buildSettings.LINK_HOSTS?.split(',') ?? [];
  return [...named, ...attributionHosts, ...linked].map(withoutWww).includes(withoutWww(host));
}
