import type { FastifyRequest } from 'fastify';
import { notFound, Refusal } from './refusal';

const everywhere = ['orvella', 'dastrel', 'quillon', 'brasko', 'tamsik', 'vorn', 'karvel'];
export const conceptsOf: Readonly<Record<string, readonly string[]>> = {
  ae: [...everywhere, 'nimbra'],
  bh: [...everywhere, 'elphin'],
  kw: [...everywhere, 'nimbra'],
  sa: [...everywhere, 'nimbra'],
  qa: [...everywhere, 'nimbra'],
  in: ['orvella'],
  eg: ['vorn', 'karvel'],
  om: ['karvel', 'vorn', 'dastrel'],
};

export type Language = 'en' | 'ar';

/** Services outside the commerce backend answer in English unless Arabic is asked for. */
export const languageOf = (asked?: string): Language => (asked === 'ar' ? 'ar' : 'en');

/** One brand in one country, as a request names it. */
export interface Storefront {
  readonly concept: string;
  readonly country: string;
  /** The commerce backend's name for it, such as "orvellaae". */
  readonly site: string;
}

export function findStorefront(country: string, concept: string): Storefront {
  if (!conceptsOf[country]?.includes(concept))
    throw notFound(`There is no storefront ${concept} in ${country}`);
  return { concept, country, site: concept + country };
}

export function storefrontOfSite(site: string): Storefront {
  const [country, concept] = [site.slice(-2), site.slice(0, -2)];
  if (!conceptsOf[country]?.includes(concept))
    throw new Refusal(400, 'InvalidResourceError', `Base site ${site} doesn't exist`, { subject: site });
  return { concept, country, site };
}

/** Where the caller reached this sandbox: every address that it hands out begins so. */
export const originOf = ({ protocol, host }: Pick<FastifyRequest, 'protocol' | 'host'>): string =>
  `${protocol}://${host}`;
