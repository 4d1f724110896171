import type { CountryCode } from '../countryFacts';

/** Where a site's commerce backend answers; Egypt's has a path of its own. */
export const backendAddresses = (origin: string, country: CountryCode) => {
  const services = `${origin}/torvaneshopscommercews${country === 'eg' ? '/eg' : ''}`;
  return { baseUrlSecure: services, baseUrlCache: `${services}/cache` };
};
