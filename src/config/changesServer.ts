import { COUNTRY } from './countryFacts';

/** Sign-in and baskets of Saudi Arabia and those of the other countries lie on different servers. */
export const changesServer = (from: string | undefined, to: string): boolean =>
  !!from && from !== to && (from === COUNTRY.KSA || to === COUNTRY.KSA);
