import { ConfigHelper } from '#/config/ConfigHelper';
import { platformOS } from '#/platform/device/platformOS';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { CMSProductRail } from './CMSProductRail';
import { ProductVariants } from './ProductVariants';

jest.mock('#/platform/device/platformOS', () => ({ platformOS: jest.fn(() => 'android') }));

const read = (json: object) => ObjectMapper.deserialize(CMSProductRail, json);
const image = (format: string) => ({ format, url: format });

test('pictures by format and phone; a single picture serves for all', () => {
  const product = read({
    images: ['any', 'tvgRetinaProductRect', 'tvgMobileProductRect'].map(image),
  });
  expect(product.basketProductImageUrl).toBe('tvgRetinaProductRect');
  expect(product.productImageUrl).toBe('tvgMobileProductRect');
  expect(product.carouselImageUrl).toBe('any');
  jest.mocked(platformOS).mockReturnValueOnce('ios');
  expect(product.productImageUrl).toBe('tvgRetinaProductRect');
  expect(read({ images: [image('odd')] }).productImageUrl).toBe('odd');
  expect(read({}).productImageUrl).toBe('');

  product.basketProductImageUrl = 'new';
  expect(product.images.map(({ url }) => url)).toEqual([
    'new',
    'tvgRetinaProductRect',
    'tvgMobileProductRect',
  ]);
});

test.each([
  [{ price: { value: 1299 }, basePrice: { value: 1599 } }, '1299', '1599', ''],
  [{ price: { value: 0.125 }, employeePrice: { value: 12.5 } }, '0.13', '', '12.50'],
  [{ price: { value: 3.125, currencyIso: 'KWD' }, basePrice: { value: 0 } }, '3.125', '0', ''],
  // What has no price is not free, also after it was stored.
  [ObjectMapper.serialize(read({ employeePrice: { value: 0 } })), '', '', ''],
  [{ price: {}, basePrice: { value: -1 } }, '', '', ''],
])('price texts of %j', (json, price, basePrice, employeePrice) => {
  expect(read(json).priceWithBasePrice).toEqual({ price, basePrice });
  expect(read(json).employeePriceWithBasePrice).toEqual({ price: employeePrice, basePrice });
});

test('an Arabic page names the dinar in its own way, and it keeps its three decimals', () => {
  jest.spyOn(ConfigHelper, 'getCountryCode').mockReturnValue('kw');
  jest.spyOn(ConfigHelper, 'getLocalisedCurrencyCode').mockReturnValue('د٠ك٠');
  const price = { value: 14.875, currencyIso: 'د٠ك٠' };
  expect(read({ price }).priceWithBasePrice.price).toBe('14.875');
});

test('of colours the first is chosen and stays chosen, of sizes none', () => {
  const variants = [{ code: 'a' }, { code: 'b' }];
  const colours = read({ code: 'p', variantType: ProductVariants.COLOR, variants });
  expect(colours.productCode).toBe('a');
  expect(colours.hasMoreColorVariants).toBe(true);
  expect(read(ObjectMapper.serialize(colours)).variants[0]?.isSelected).toBe(true);

  const sizes = read({ code: 'p', variantType: ProductVariants.SIZE, variants });
  expect([sizes.productCode, sizes.selectedVariant, sizes.hasMoreColorVariants]).toEqual([
    'p',
    undefined,
    false,
  ]);
});

test('new badges join the stored ones and survive storing', () => {
  const product = read({
    badges: [{ position: '1', visible: true, badges: { code: 'new', title: 'New', cssStyle: 'red' } }],
  });
  product.badges = [{ code: 'sale', title: 'Sale', cssStyle: 'blue', position: 2, visibility: false }];
  expect(read(ObjectMapper.serialize(product)).badges).toEqual([
    { code: 'new', title: 'New', cssStyle: 'red', position: '1', visibility: true, invisible: '' },
    { code: 'sale', title: 'Sale', cssStyle: 'blue', position: '2', visibility: false, invisible: '' },
  ]);
});
