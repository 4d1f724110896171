import { prodConfig } from './prodConfig';
import { stagingRecord } from './stagingConfig';

jest.mock('#/platform/settings/buildSettings', () => ({
  buildSettings: { STAGING_USER_INFO: 'shop:pass@', STAGING_USER_INFO_INDIA: 'india:pass@' },
}));

test('staging keeps what it does not change, and changes nothing in production', () => {
  const production = JSON.stringify(prodConfig.ae.orvella);
  const record = stagingRecord('ae', 'orvella');
  expect(record).toMatchObject({
    hostName: 'https://uat.orvella.example',
    baseUrlSecure: 'https://uat.orvella.example/torvaneshopscommercews',
    htmlDomainName: { ar: 'https://shop:pass@uat.orvella.example/ae/ar' },
    algolia: {
      indexPrefix: 'uat_uae',
      productIndex: 'uat_uae_orvella_Product',
      favouritesProductIndex: 'uat_uae_dastrel_Product',
      querySuggestionIndex: 'prod_orvella_Product_query_suggestions',
      minimumPrice: 1,
    },
    monetate: { isMonetateEnabled: 'true', isMonetateCartPageCtaEnabled: true },
  });
  expect(JSON.stringify(prodConfig.ae.orvella)).toBe(production);
  expect(stagingRecord('ae', 'orvella')).toBe(record);
});

test.each([
  ['eg', 'karvel', { baseUrlCache: 'https://uat.karvel.example/torvaneshopscommercews/eg/cache' }],
  ['bh', 'tamsik', { algolia: { tagFilter: '' } }],
  ['kw', 'nimbra', { algolia: { tagFilter: '[["nimbra","brasko"]]' } }],
  ['bh', 'quillon', { StaticPageUATCredentials: 'shop:pass@' }],
  ['qa', 'vorn', { algolia: { indexPrefix: 'uat_qat', productIndex: 'uat_qa_vorn_Product' } }],
  ['in', 'orvella', { htmlDomainName: 'https://india:pass@uat.orvella-india.example' }],
])('%s %s', (country, brand, expected) => {
  expect(stagingRecord(country, brand)).toMatchObject(expected);
});

test.each([
  ['kw', 'elphin'],
  ['fr', 'orvella'],
  ['toString', 'name'],
])('there is no storefront %s %s', (country, brand) => {
  expect(stagingRecord(country, brand)).toBeUndefined();
});
