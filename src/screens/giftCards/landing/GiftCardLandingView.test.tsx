import { act, render, screen } from '@testing-library/react-native';
import { ProductDetail } from '#/models/ProductDetail';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { GiftCardLandingView } from './GiftCardLandingView';

jest.mock('#/platform/device/platformOS', () => ({ platformOS: () => 'android' }));
jest.mock('#/platform/look/direction', () => ({ layoutDirection: () => 'rtl' }));

test('in Arabic the pictures keep their order on Android, where the pager mirrors itself', async () => {
  const galleryImages = [0, 1, 2].map((index) => ({
    index,
    images: [{ format: 'tvgProduct', url: `https://shop.example/${index}.png` }],
  }));
  const product = ObjectMapper.deserialize(ProductDetail, { galleryImages });
  render(<GiftCardLandingView product={product} onBuyPress={() => {}} />);
  // The texts come in the phone's language.
  await act(async () => {});
  const shown = JSON.stringify(screen.toJSON()).match(/\d(?=\.png)/g);
  expect([...new Set(shown)]).toEqual(['0', '1', '2']);
});
