import { COUNTRY } from '#/config/countryFacts';
import { appIdentity, homeRegions } from '#/platform/settings/appIdentity';
import { conceptImages } from './conceptImages';
import { findImage, Images } from './Images';
import { ImageUtils } from './ImageUtils';

const countries = Object.values(COUNTRY);
const places = countries.flatMap((country) =>
  ['en', 'ar'].map((language) => ({ country, language, isRegionGCC: country !== 'in' })),
);
const brands = 'nimbra dastrel quillon karvel orvella vorn elphin brasko gaddro tamsik'.split(' ');
/** These build their own names only in the countries where they trade. */
const indianBrands = ['orvella', 'vorn', 'karvel'];

test('every name that a country, a language and a brand make leads to a picture', () => {
  const names = places.flatMap((place) => [
    ...(place.country === 'in' ? [] : [ImageUtils.getParticipatingBrandsImageName(place)]),
    ...(place.country === 'in' ? [] : [ImageUtils.getFlagImageNameForCountry(place.country)]),
    ...(place.country === 'in' ? indianBrands : brands).flatMap((brand) => [
      ImageUtils.getConceptIconResource(brand, place),
      ImageUtils.getConceptLogoResource(brand, place),
    ]),
  ]);
  expect(names.filter((name) => !findImage(name))).toEqual([]);
});

test.each([
  ['getParticipatingBrandsImageName', { country: 'sa', language: 'ar' }, 'participatingBrandsAeAr'],
  ['getParticipatingBrandsImageName', { country: 'om', language: 'en' }, 'participatingBrandsQaEn'],
] as const)('%s %o', (operation, place, name) => {
  expect(ImageUtils[operation]({ ...place, isRegionGCC: true })).toBe(name);
});

test.each([
  ['orvella', { country: 'in', language: 'en' }, 'orvellaIN', 'orvellaLogo'],
  ['Nimbra', { country: 'bh', language: 'ar' }, 'elphinAR', 'elphinLogoAR'],
  ['KARVEL', { country: 'kw', language: 'en' }, 'karvelEN', 'karvelLogoEN'],
  ['', { country: 'kw', language: 'en' }, '', ''],
])('names of the pictures of "%s" in %o', (brand, place, icon, logo) => {
  expect(ImageUtils.getConceptIconResource(brand, place)).toBe(icon);
  expect(ImageUtils.getConceptLogoResource(brand, place)).toBe(logo);
});

test("a build has its own brand's pictures, an unknown one those of the first brand", () => {
  expect(Object.keys(conceptImages('karvelae'))).toEqual(
    expect.arrayContaining(['tabLogoSelected', 'placeHolderImage']),
  );
  const logos = Object.keys(homeRegions).map((CONCEPT) => conceptImages(appIdentity({ CONCEPT }).ENV).logo);
  expect(new Set(logos).size).toBe(logos.length);
  expect(conceptImages('elsewhere')).toBe(conceptImages('orvellaae'));
  expect(conceptImages('orvellain').logoAr).toBe(conceptImages('orvellain').logo);
  expect(Images.orvellaLogoEN).not.toEqual(Images.logo);
  expect(Images.logo).toBe(Images.logo);
});
