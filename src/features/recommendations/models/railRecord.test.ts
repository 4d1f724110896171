/*
 * Checks that products of both services end up in the same kind of rail record. Plain objects go
 * through ObjectMapper into MonetateItem or Recommendation, and the tests compare the
 * cmsProductRail that comes out. Language and country are global to ConfigHelper, so they are set
 * per test and put back afterwards.
 */
import { ConfigHelper } from '#/config/ConfigHelper';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { MonetateItem } from './MonetateItem';
import { Recommendation } from './Recommendation';

// Without this, a test that chose Arabic or replaced the country would change the results of those
// after it.
afterEach(() => {
  ConfigHelper.setLanguage('en');
  jest.restoreAllMocks();
});

/**
 * The first English badge has a code but no title, and the tests expect it to be passed over for
 * the third.
 */
const feedItem = {
  ...{ id: 'red', nameEn: 'Dress', nameAr: 'فستان', concept: 'Big Home Store', conceptAr: 'البيت' },
  ...{ imageLink: 'main', gallaryImages: 'a|b', price: 120, currency: 'AED' },
  ...{ badgecode1En: 'untitled', badgecode3En: 'new', badgetitle3En: 'New', badgevisible3En: 'true' },
  ...{ badgecode1Ar: 'sale', badgetitle1Ar: 'خصم', badgevisible1Ar: 'TRUE' },
};

// The Arabic badge is expected to be hidden because its flag reads "TRUE", not "true". The single
// price of 120 is expected as basePrice, while price holds -1.
test.each([
  ['en', 'Dress', 'Big Home Store', { visible: true, badges: { code: 'new', title: 'New' } }],
  ['ar', 'فستان', 'البيت', { visible: false, badges: { code: 'sale', title: 'خصم' } }],
] as const)('a product of the experience service in "%s"', (language, name, concept, badge) => {
  ConfigHelper.setLanguage(language);
  expect(ObjectMapper.deserialize(MonetateItem, feedItem).cmsProductRail).toMatchObject({
    name,
    concept: { name: concept, code: 'bighome store' },
    images: [{ url: 'main' }, { url: 'a' }, { url: 'b' }],
    price: { value: -1 },
    basePrice: { value: 120, currencyIso: 'AED', formattedValue: '120' },
    badges: [badge],
  });
});

/**
 * The symbol is set before the record is read, since the price getters format with it.
 */
function railsProduct(properties: object) {
  const metadata = { link: '/plain', name: 'Plain', picture: 'main', price: 1299.5, tags: [], properties };
  const recommendation = ObjectMapper.deserialize(Recommendation, { itemId: 'dress', metadata });
  recommendation.currency = '₹';
  return recommendation.cmsProductRail;
}

test('a product of the rails service without properties', () => {
  expect(railsProduct({ wasprice: ['none'] })).toEqual({
    ...{ baseProductPK: 'dress', name: 'Plain', url: '/plain', code: '', colorVariantCode: '' },
    price: { value: 1299.5, currencyIso: '₹', formattedValue: '₹ 1300' },
    images: [{ url: 'main' }],
    ...{ brand: {}, concept: {}, basePrice: {}, employeePrice: {}, categories: [], badges: [] },
  });
});

// No Arabic link is given, so the url falls back to the metadata's "/plain" and not to the English
// one. The capitals in "BH" check that the country is compared in lower case.
test.each([
  ['in', 'nimbra'],
  ['BH', 'elphin'],
])('and with them, in "%s"', (country, conceptCode) => {
  ConfigHelper.setLanguage('ar');
  jest.spyOn(ConfigHelper, 'getCountryCode').mockReturnValue(country);
  expect(
    railsProduct({
      ...{ name_ar: ['فستان'], url_en: ['/english'], concept: ['Nimbra'], wasprice: ['1999.50'] },
      ...{ colorvariantcodeimage: ['0|red', '1|blue'], badgecode2: ['new'], badgevisible2: ['true'] },
    }),
  ).toMatchObject({
    ...{ name: 'فستان', url: '/plain', colorVariantCode: 'red' },
    concept: { name: 'Nimbra', code: conceptCode },
    basePrice: { value: 1999.5, formattedValue: '₹ 2000' },
    badges: [{ visible: true, badges: { code: 'new', title: '' } }],
  });
});
