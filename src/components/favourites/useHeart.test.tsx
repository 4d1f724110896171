import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore } from 'redux';
import { FavouriteActions as A } from '#/features/favourite/FavouriteActions';
import { favouriteReducer } from '#/features/favourite/FavouriteReducer';
import { UserTypes } from '#/http/HybrisConstants';
import { useHeart } from './useHeart';

const mockNavigation = { navigate: jest.fn() };
jest.mock('#/navigation/AppNavigation', () => ({ useAppNavigation: () => mockNavigation }));

const product = { id: 'a', name: 'Bag', concept: 'nimbra' };

function drawHeart(userType: string) {
  const user = { token: { user_type: userType } };
  const store = legacy_createStore(combineReducers({ favourite: favouriteReducer, user: () => user }));
  const dispatch = jest.spyOn(store, 'dispatch');
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const draw = jest.fn((id: string) => useHeart(id, product));
  return { dispatch, draw, store, ...renderHook(draw, { wrapper, initialProps: 'a' }) };
}

test('a heart adds or removes its product, and no other product redraws it', () => {
  const { store, dispatch, draw, result } = drawHeart(UserTypes.registered);
  act(() => void store.dispatch(A.updateAddFavouriteProductIds('b')));
  expect(draw).toHaveBeenCalledTimes(1);
  result.current.toggleLike();
  expect(dispatch).toHaveBeenLastCalledWith(A.addProductToFavourite({ productId: 'a', product }));

  act(() => void store.dispatch(A.updateAddFavouriteProductIds('a')));
  expect(result.current.isFavourite).toBe(true);
  result.current.toggleLike();
  expect(dispatch).toHaveBeenLastCalledWith(A.removeProductFromFavourite({ productId: 'a', product }));
});

test('a guest signs in first and then gets the product tapped, whatever the tile shows by then', () => {
  const { dispatch, result, rerender } = drawHeart(UserTypes.guest);
  result.current.toggleLike();
  expect(dispatch).not.toHaveBeenCalled();
  const [route, params] = mockNavigation.navigate.mock.calls[0];
  expect([route, params]).toMatchObject([
    'signIn',
    { showFavourites: true, loginOriginSource: 'FAVOURITES' },
  ]);

  rerender('b');
  params.addProductToFavourite();
  expect(dispatch).toHaveBeenCalledWith(A.addProductToFavourite({ productId: 'a', product }));
});
