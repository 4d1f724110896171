import { bare } from '../actionCreators';
import { FavouriteActionTypes } from './FavouriteActionTypes';

export const FavouriteActions = {
  getProductCodes: bare(FavouriteActionTypes.FAVOURITES.GET_PRODUCT_CODES),
};
