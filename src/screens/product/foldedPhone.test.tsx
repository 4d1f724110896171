/*
 * Draws two product grids, then narrows the window to 360 and checks that the pictures fit their
 * columns. The change comes after the first drawing, so the grids have to follow a new window size
 * and not just measure it at the start.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { SearchProduct } from '#/features/search/models/SearchProduct';
import { CMSProductRail } from '#/models/CMSProductRail';
import { ProductRecommendations } from '#/models/ProductRecommendations';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { ImageBundleGrid } from './bundle/ImageBundleGrid';
import { YouMayAlsoLikeGridView } from './rails/YouMayAlsoLikeGridView';

jest.mock('./summary/usePageHeart');

const names = ['a', 'b', 'c', 'd'];
const rail = new ProductRecommendations({ products: names.map((code) => new CMSProductRail({ code })) });
const bundle = names.map((id) => ObjectMapper.deserialize(SearchProduct, { id }));

// At a width of 360, two columns allow 180 for each picture and four allow 90.
test.each([
  [2, 'recommended', <YouMayAlsoLikeGridView key="" rail={rail} onOpen={FunctionUtils.noop} />],
  [4, 'bundled', <ImageBundleGrid key="" data={bundle} onTitlePressed={FunctionUtils.noop} />],
])('who folds the phone still sees %d %s products in a row', async (columns, _, grid) => {
  render(<Provider store={legacy_createStore(() => ({}))}>{grid}</Provider>);
  const folded = { width: 360, height: 800, scale: 1, fontScale: 1 };
  // The async `act` lets updates set off by the new size finish before the widths are read.
  await act(async () => Dimensions.set({ window: folded, screen: folded }));
  const pictures = screen.getAllByTestId(/^img(ProductImage)?$/);
  const widths = pictures.map(({ props }) => StyleSheet.flatten(props.style).width);
  // A missing picture would go unnoticed below, where only the widest of those found is compared.
  expect(widths).toHaveLength(names.length);
  expect(Math.max(...widths)).toBeLessThanOrEqual(folded.width / columns);
});
