import { uaeStorefronts } from './ae/uaeStorefronts';
import { bahrainStorefronts } from './bh/bahrainStorefronts';
import type { CountryCode } from './countryFacts';
import { egyptStorefronts } from './eg/egyptStorefronts';
import { indiaStorefronts } from './in/indiaStorefronts';
import { kuwaitStorefronts } from './kw/kuwaitStorefronts';
import { omanStorefronts } from './om/omanStorefronts';
import { qatarStorefronts } from './qa/qatarStorefronts';
import { saudiStorefronts } from './sa/saudiStorefronts';
import type { Storefronts } from './shared/builtWhenRead';

/** The built-in production storefronts, by country and brand. */
export const prodConfig: Readonly<Record<CountryCode, Storefronts>> = {
  ae: uaeStorefronts,
  bh: bahrainStorefronts,
  eg: egyptStorefronts,
  in: indiaStorefronts,
  kw: kuwaitStorefronts,
  om: omanStorefronts,
  qa: qatarStorefronts,
  sa: saudiStorefronts,
};
