import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { applyMiddleware, combineReducers, legacy_createStore } from 'redux';
import { FavouriteActions as A } from '#/features/favourite/FavouriteActions';
import { favouriteReducer } from '#/features/favourite/FavouriteReducer';
import { FavouriteSelector } from '#/features/favourite/FavouriteSelector';
import type { SearchProduct } from '#/features/search/models/SearchProduct';
import { UserTypes } from '#/http/HybrisConstants';
import { useFavouritePages } from './useFavouritePages';

let mockIsInFront = true;
jest.mock('../hooks/useIsInFront', () => ({ useIsInFront: () => mockIsInFront }));
jest.mock('../hooks/useWhileInFront', () => ({ useWhileInFront: (value: unknown) => value }));

/** Of a customer with 25. `asked` gives the numbers of the chunks that were asked for since the last look. */
function openList() {
  mockIsInFront = true;
  const service = { isDown: false };
  let chunks: number[] = [];
  const user = { token: { user_type: UserTypes.registered } };
  const store = legacy_createStore(
    combineReducers({ favourite: favouriteReducer, user: () => user }),
    applyMiddleware(({ dispatch, getState }) => (next) => (action) => {
      next(action);
      const { type, payload } = action as ReturnType<typeof A.getWishlistProducts>;
      if (type !== A.getWishlistProducts.type || !payload) return;
      const { productIds, currentProductFetchIndex: index, callback } = payload;
      chunks.push(index);
      if (service.isDown) return dispatch(A.getWishlistProductsFailure('Refused'));
      const shown = index > 0 ? FavouriteSelector.wishlistProducts(getState() as never) : [];
      const products = productIds.map((id) => ({ id }) as SearchProduct);
      dispatch(A.getWishlistProductsSuccess([...shown, ...products]));
      callback?.();
    }),
  );
  store.dispatch(A.updateFavouriteProductIds(Array.from({ length: 25 }, (_, index) => String(index))));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result, rerender } = renderHook(() => useFavouritePages(false), { wrapper });
  return {
    service,
    change: (action: Parameters<typeof store.dispatch>[0]) => act(() => void store.dispatch(action)),
    loadMore: () => act(() => result.current.onLoadProducts()),
    comeBack() {
      for (mockIsInFront of [false, true]) rerender({});
    },
    asked() {
      const last = chunks;
      chunks = [];
      return last;
    },
  };
}

test('a return asks for the first favourites, and for the next only where they had failed', () => {
  const { service, loadMore, comeBack, asked } = openList();
  comeBack();
  expect(asked()).toEqual([0, 0]);
  service.isDown = true;
  loadMore();
  service.isDown = false;
  comeBack();
  expect(asked()).toEqual([1, 0, 1]);
  comeBack();
  expect(asked()).toEqual([0]);
});

test('a favourite that went into the basket and is saved again is asked for; its removal asks for nothing', () => {
  const { change, asked } = openList();
  change(A.removeProductFromFavouriteSuccess('3'));
  expect(asked()).toEqual([0]);
  change(A.updateAddFavouriteProductIds('3'));
  expect(asked()).toEqual([0]);
});
