import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AlertHelper } from '#/alerts/AlertHelper';
import { ProductService } from '#/features/product/ProductService';
import { AlgoliaService } from '#/features/search/AlgoliaService';
import { ProductSize } from '#/features/search/models/ProductSize';
import { ModularAlgoliaResponse } from '#/features/search/models/ProductsResponse';
import { SearchProduct } from '#/features/search/models/SearchProduct';
import { Variant } from '#/models/Variant';
import { useBundleRows } from '#/screens/product/bundle/useBundleRows';
import { useSet } from '#/screens/product/set/useSet';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { useFavouriteChoice } from '../favourites/useFavouriteChoice';

let mockIsFocused = true;
jest.mock('#/navigation/AppNavigation', () => ({
  useAppNavigation: () => ({ isFocused: () => mockIsFocused }),
}));

const { noop } = FunctionUtils;
const size = new ProductSize({ code: 'M', size: 'M', inStock: true });
const product = new SearchProduct({ id: 'red', size: [size] });
const blue = new SearchProduct({ id: 'blue' });
const bundle = { products: [{ product, quantity: 1, colours: [blue] }] } as never;

/** Each gives what makes the choice. */
const doors = {
  'a favourite’s size'() {
    const { result } = renderHook(() => useFavouriteChoice(product, { pricePromotionLoader: noop } as never));
    return () => result.current.chooseSize('M');
  },
  async 'the colour of a set’s piece'() {
    const found = new ModularAlgoliaResponse([product], 1, 'en');
    jest.spyOn(AlgoliaService, 'getModularResults').mockResolvedValue(found);
    const inputs = { members: [{ code: 'red', quantity: 1 }], onBusy: noop, onAddAll: noop };
    const { result } = renderHook(() => useSet(inputs));
    await waitFor(() => expect(result.current.pieces).toHaveLength(1));
    return () => result.current.pieces?.map((piece) => result.current.controlsOf(piece).chooseColour('blue'));
  },
  'the colour of a bundle’s piece'() {
    const { result } = renderHook(() => useBundleRows(bundle, {} as never, noop));
    const [row] = result.current.rows;
    return () => result.current.controlsOf(row, 0).chooseColour(new Variant({ code: 'blue' }));
  },
};

test.each(Object.entries(doors))('%s that fails late is told on its own screen only', async (_, open) => {
  const told = jest.fn();
  jest.spyOn(AlertHelper, 'error').mockImplementation(told);
  jest.spyOn(AlertHelper, 'inform').mockImplementation(told);
  for (const staysInFront of [false, true]) {
    let fail = noop;
    const late = new Promise<never>((_, reject) => {
      fail = () => reject(new Error('No line'));
    });
    jest.spyOn(ProductService, 'getVariantDetail').mockReturnValue(late);
    jest.spyOn(ProductService, 'getPricePromotionData').mockReturnValue(late);
    mockIsFocused = true;
    const choose = await open();
    act(() => void choose());
    mockIsFocused = staysInFront;
    await act(async () => fail());
    expect(told).toHaveBeenCalledTimes(staysInFront ? 1 : 0);
  }
});
