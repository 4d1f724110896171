import { actionTypes } from '../actionTypes';

export const FavouriteActionTypes = { FAVOURITES: actionTypes('favourite/', 'GET_PRODUCT_CODES') };
