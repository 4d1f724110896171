import { ConfigHelper } from './ConfigHelper';

jest.mock('#/platform/settings/buildSettings', () => ({
  buildSettings: { CONCEPT: 'orvella', REGION: 'gcc' },
}));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

const htmlDomainName = { en: 'https://shop.example/ae/en', ar: 'https://shop.example/ae/ar' };

test.each([
  ['123', false, 'https://shop.example/ae/en/p/123'],
  ['https://shop.example/x/p/123', true, 'https://shop.example/x/p/123'],
  ['x/p/123', true, 'https://shop.example/ae/en/p/x/p/123'],
  ['https://shop.example/buy-shirt/p-1.html', true, 'https://shop.example/ae/en/buy-shirt/p-1.html'],
  ['https://shop.example/shirt.html', true, 'https://shop.example/shirt.html'],
  ['some/path/shirt-1', true, 'https://shop.example/ae/en/shirt-1'],
])('%s is shared (search-friendly: %p)', (product, isSEOProductURLEnabled, address) => {
  ConfigHelper.config = { htmlDomainName, isSEOProductURLEnabled };
  expect(ConfigHelper.getProductShareUrl(product)).toBe(address);
});

test.each([
  ['800-SHOP (800-7467)', 'tel:800-7467'],
  ['1800-1000', 'tel:1800-1000'],
])('the line "%s" is dialled', (customerCare, number) => {
  ConfigHelper.config = { customerCare };
  expect(ConfigHelper.getCustomerCarePhoneNumber()).toBe(number);
});

test('a storefront without a page about returns has the help centre tell of them', () => {
  const helpCentreURLFormat = { en: 'https://help.shop.example/en' };
  ConfigHelper.config = { helpCentreURLFormat };
  expect(ConfigHelper.getReturnsPolicyLink()).toBe('https://help.shop.example/en');
  ConfigHelper.config = { helpCentreURLFormat, helpReturnPolicy: 'https://help.shop.example/returns' };
  expect(ConfigHelper.getReturnsPolicyLink()).toBe('https://help.shop.example/returns');
});

test('live chat is off in a language that is not named', () => {
  ConfigHelper.config = {};
  expect(ConfigHelper.getLiveChatModuleConfiguration()).toBeUndefined();
  ConfigHelper.config = { liveChatModule: { isLiveChatEnabled: { en: true } } };
  expect(ConfigHelper.isLiveChatEnabled()).toBe(true);
  ConfigHelper.setLanguage('ar');
  expect(ConfigHelper.isLiveChatEnabled()).toBe(false);
});

test('a blank or a line break that was typed behind an address is no part of it', () => {
  const typed = (host: string) => `https://${host}.shop.example\n `;
  ConfigHelper.config = {
    baseUrlSecure: typed('api'),
    htmlDomainName: typed('www'),
    serviceAddresses: { search: typed('search') },
    algolia: { productIndex: 'products ' },
    amplienceConfig: { amplienceURL: typed('cms') },
  };
  expect([
    ConfigHelper.baseUrlSecure,
    ConfigHelper.getCatalogURL(),
    ConfigHelper.getServiceAddress('search'),
    ConfigHelper.getAlgoliaConfig().productIndex,
    ConfigHelper.getAmplienceURL(),
  ]).toEqual([
    'https://api.shop.example',
    'https://www.shop.example/catalogue',
    'https://search.shop.example',
    'products',
    'https://cms.shop.example',
  ]);
});
