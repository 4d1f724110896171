import { actionTypes, operationTypes } from '../actionTypes';

const products = 'favourite/FETCH_WISHLIST_PRODUCTS';

export const FavouriteActionTypes = {
  FAVOURITES: {
    ...actionTypes('favourite/', 'GET_PRODUCT_CODES', 'GET_PRODUCT_CODES_FAILURE'),
    ...actionTypes('favourite/', 'SET_MOVE_TO_BASKET', 'SAVE_FOR_LATER'),
    ...actionTypes('favourite/', 'UPDATE_FAVOURITE_PRODUCT_IDS', 'UPDATE_ADD_FAVOURITE_PRODUCT_IDS'),
    ...actionTypes('favourite/', 'ADD_PRODUCT_TO_FAVOURITES'),
    ...actionTypes('favourite/', 'REMOVE_PRODUCT_FROM_FAVOURITES', 'REMOVE_PRODUCT_FROM_FAVOURITES_SUCCESS'),
    ...operationTypes('favourite/', 'FETCH_FAVOURITES_REMOVE_ALL'),
    FETCH_WISHLIST_PRODUCTS_REQUEST: products,
    FETCH_WISHLIST_PRODUCTS_SUCCESS: `${products}_SUCCESS`,
    FETCH_WISHLIST_PRODUCT_FAILURE: `${products}_FAILURE`, // only its name is singular
  },
};
