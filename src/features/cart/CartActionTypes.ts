import { operationTypes } from '../actionTypes';

export const CartActionTypes = {
  GET_CART: operationTypes('Cart/', 'FETCH_GET_CART'),
  CREATE: operationTypes('Cart/', 'CREATE_CART'),
};
