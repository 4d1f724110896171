import { brands, findBrand } from '#/config/brands';
import { ConfigHelper } from '#/config/ConfigHelper';
import { COUNTRY } from '#/config/countryFacts';
import { appIdentity, homeRegions } from '#/platform/settings/appIdentity';
import { conceptImages } from './conceptImages';
import { findImage, Images } from './Images';
import { ImageUtils } from './ImageUtils';

const countries = Object.values(COUNTRY);
const places = countries.flatMap((country) =>
  ['en', 'ar'].map((language) => ({ country, language, isRegionGCC: country !== 'in' })),
);
const names = [...Object.keys(brands), 'gaddro'];
const indianBrands = Object.keys(brands).filter((brand) => brands[brand].hasIndianApp);

test('every name that a country, a language and a brand make leads to a picture', () => {
  const made = places.flatMap((place) => [
    ...(place.country === 'in' ? [] : [ImageUtils.getParticipatingBrandsImageName(place)]),
    ...(place.country === 'in' ? [] : [ImageUtils.getFlagImageNameForCountry(place.country)]),
    ...(place.country === 'in' ? indianBrands : names).flatMap((brand) => [
      ImageUtils.getConceptIconResource(brand, place),
      ImageUtils.getConceptLogoResource(brand, place),
    ]),
  ]);
  expect(made.filter((name) => !findImage(name))).toEqual([]);
});

test.each(['en', 'ar'])("in %s each brand's page in the multi-brand store has a logo", (language) => {
  ConfigHelper.setLanguage(language);
  const sold = names.filter((name) => findBrand(name)?.isSoldByDastrel);
  expect(sold.filter((name) => !findImage(ConfigHelper.getImageSrc(`/brand/${name}`)))).toEqual([]);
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
