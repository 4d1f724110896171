import { buildSettings } from '#/platform/settings/buildSettings';
import type { Brand } from './brands';
import type { CountryCode } from './countryFacts';
import { prodConfig } from './prodConfig';
import type { StorefrontConfig } from './StorefrontConfig';
import { combine } from './shared/combine';
import { gulfStaging } from './shared/gulfStaging';
import { indiaStaging } from './shared/indiaStaging';

const changes = (country: CountryCode, brand: Brand) =>
  country === 'in'
    ? indiaStaging(buildSettings.STAGING_USER_INFO_INDIA ?? '')
    : gulfStaging(country, brand, buildSettings.STAGING_USER_INFO ?? '');

const built = new Map<StorefrontConfig, StorefrontConfig>();

/** The storefront as debug builds see it: the production record with the staging environment laid over a copy. */
export function stagingRecord(country: string, concept: string): StorefrontConfig | undefined {
  const production = Object.hasOwn(prodConfig, country)
    ? prodConfig[country as CountryCode][concept as Brand]
    : undefined;
  if (!production) return undefined;
  const known = built.get(production);
  if (known) return known;
  const record = combine(production, changes(country as CountryCode, concept as Brand));
  built.set(production, record);
  return record;
}
