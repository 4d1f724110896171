import { ConfigHelper } from '#/config/ConfigHelper';
import { type PhoneOS, platformOS } from '#/platform/device/platformOS';
import { layoutDirection } from '#/platform/look/direction';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { ProductDetail } from './ProductDetail';
import { ProductVariants } from './ProductVariants';

jest.mock('#/platform/device/platformOS', () => ({ platformOS: jest.fn(() => 'android') }));
jest.mock('#/platform/look/direction', () => ({ layoutDirection: jest.fn(() => 'ltr') }));

function play(os: PhoneOS, direction: 'ltr' | 'rtl') {
  jest.mocked(platformOS).mockReturnValue(os);
  jest.mocked(layoutDirection).mockReturnValue(direction);
}

const read = (json: object) => ObjectMapper.deserialize(ProductDetail, json);
const position = (index: number, ...formats: string[]) => ({
  index,
  images: formats.map((format) => ({ format, url: `${index}-${format}` })),
});

test('only the gallery turns round on Android in Arabic, and only there', () => {
  const product = read({
    galleryImages: [
      position(0, 'tvgZoomRect', 'tvgZoom'),
      position(1, 'tvgProduct'),
      position(2, 'tvgZoomRect', 'tvgRetinaZoomHigher', 'tvgRetinaZoomLower'),
    ],
  });
  const seen = () => ({
    gallery: product.galleryImages.map(({ index }) => index),
    zoom: product.zoomImageList.map(({ url }) => url),
    viewer: product.zoomImageListNative,
  });
  const zoom = ['0-tvgZoom', '2-tvgZoomRect'];
  expect(seen()).toEqual({ gallery: [0, 1, 2], zoom, viewer: zoom });
  play('android', 'rtl');
  expect(seen()).toEqual({ gallery: [2, 1, 0], zoom, viewer: zoom });
  play('ios', 'rtl');
  expect(seen()).toMatchObject({ gallery: [0, 1, 2], zoom });
  expect(product.zoomImageListNative[1]).toMatch(/^2-tvgRetinaZoom/);
  expect(product.galleryImages.map((entry) => entry.getPDPImage?.format)).toEqual([
    'tvgZoomRect',
    'tvgProduct',
    'tvgZoomRect',
  ]);
});

test('stock follows the chosen size, the sold-out mark the whole product', () => {
  const product = read({
    variantType: ProductVariants.SIZE,
    variants: [{ code: 's', size: 'S', isSelected: true, stock: { stockLevel: 1 } }],
    stock: { stockLevel: 0, stockLevelStatus: 'outOfStock' },
  });
  expect(product).toMatchObject({ sizeCode: 's', selectedSize: 'S', hasStock: true, isOutOfStock: true });
  expect(read({}).hasStock).toBe(false);
});

test.each([
  [{ stockLevelStatus: 'inStock' }, 99],
  [{ stockLevelStatus: 'inStock', stockLevel: 0 }, 0],
  [{ stockLevelStatus: 'lowStock' }, 0],
])('the stock %j counts as %d, until live stock is known', (stock, level) => {
  const stored = ObjectMapper.copy(read({ stock }));
  expect(stored.currentStockLevel).toBe(level);
  stored.stock.stockLevel = 0;
  expect(ObjectMapper.copy(stored).currentStockLevel).toBe(0);
});

test('what goes with the product is stored with it, and a reference to nothing is none', () => {
  const target = { code: 'r', badges: [{ badges: { code: 'new', title: 'New' } }] };
  const productReferences = [target, null].map((other) => ({ referenceType: 'SET', target: other }));
  const { referencedProducts } = read(ObjectMapper.serialize(read({ productReferences })));
  expect(referencedProducts.map(({ code, badges }) => [code, badges[0]?.title])).toEqual([['r', 'New']]);
});

test.each([
  [4.25, 4.3],
  [3, 3],
])('an average of %d reads %d', (averageRating, shown) => {
  expect(read({ averageRating }).averageRating).toBe(shown);
});

test('instalments need a price, and a threshold above 0', () => {
  const offer = (emiData: object) => read({ emiData }).emiData;
  expect(offer({ eligible: true, emiThreshold: 0 })).toMatchObject({
    isEnableEmi: false,
    emiThreshold: 1000,
  });
  expect(offer({ eligible: true, emiThreshold: 500, priceData: { value: 9 } })).toMatchObject({
    isEnableEmi: true,
    emiThreshold: 500,
  });
});

test('the delivery estimate can be switched off', () => {
  const product = read({ deliveryEstimateMessage: 'Tomorrow' });
  const isOn = jest.spyOn(ConfigHelper, 'getDeliveryDateChangeEnabled').mockReturnValue(true);
  expect(product.deliveryEstimateMessage).toBe('Tomorrow');
  isOn.mockReturnValue(false);
  expect(product.deliveryEstimateMessage).toBe('');
});
