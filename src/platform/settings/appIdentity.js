// @ts-check

/**
 * The regions in which a brand's build can be at home: it has a storefront in the region's first country, which for
 * "gcc" is the Emirates. Plain JavaScript, because `app.config.js` reads it too.
 * @type {Readonly<Record<string, readonly string[]>>}
 */
export const homeRegions = {
  orvella: ['gcc', 'in', 'bh', 'qa'],
  nimbra: ['gcc', 'qa'],
  dastrel: ['gcc', 'bh', 'qa'],
  quillon: ['gcc', 'bh', 'qa'],
  elphin: ['bh'],
  brasko: ['gcc', 'bh', 'qa'],
  tamsik: ['gcc', 'bh', 'qa'],
  vorn: ['gcc', 'bh', 'qa'],
  karvel: ['gcc', 'bh', 'qa'],
};

/** Names the choices when there is no such app. */
export function findIdentityProblem(/** @type {string} */ concept, /** @type {string} */ region) {
  const brand = concept.toLowerCase();
  if (!Object.hasOwn(homeRegions, brand))
    return `The build setting CONCEPT is "${concept}", which is none of ${Object.keys(homeRegions).join(', ')}`;
  if (!homeRegions[brand].includes(region.toLowerCase()))
    return `The build setting REGION is "${region}", but ${brand} has storefronts for ${homeRegions[brand].join(', ')}`;
  return undefined;
}

/** The name that chooses the build's own pictures. */
function flavour(/** @type {string} */ brand, /** @type {string} */ region) {
  if (brand === 'orvella') return region === 'in' ? 'orvellain' : 'orvellaae';
  return brand === 'vorn' || brand === 'karvel' ? `${brand}ae` : brand;
}

/**
 * All settings that say which app a build is. Throws when there is no such app.
 * @param {Readonly<Record<string, string | undefined>>} given
 */
export function appIdentity(given) {
  const brand = (given.CONCEPT || 'orvella').toLowerCase();
  const region = (given.REGION || homeRegions[brand]?.[0] || '').toLowerCase();
  const problem = findIdentityProblem(brand, region);
  if (problem) throw new Error(problem);
  return { CONCEPT: brand, REGION: region, ENV: flavour(brand, region), SCHEME: given.SCHEME || 'release' };
}
