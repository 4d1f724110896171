/*
 * Names the product actions in groups by subject. Several groups use the key FETCH, each for a
 * type of its own, so a type is read together with its group. The prefix keeps types such as
 * FETCH_VARIANT_DETAILS apart from those of the pre-checkout, which use the same short name.
 */
import { actionTypes, operationTypes, renamedTypes } from '../actionTypes';

export const ProductActionTypes = {
  PRODUCT: {
    ...renamedTypes('FETCH', 'Products/FETCH_PRODUCT_DETAILS'),
    ...operationTypes('Products/', 'FETCH_VARIANT_DETAILS'),
    ...actionTypes('Products/', 'SET_DEFAULT_VARIANT', 'BESTSELLER_STATUS'),
    UPDATE: 'Products/UPDATE_PRODUCT_DETAILS',
  },
  MODULAR: renamedTypes('FETCH', 'Products/FETCH_MODULAR_DATA'),
  PRODUCT_REVIEW: { UPDATE_USEFULNESS: 'Products/PRODUCT_REVIEW_UPDATE_USEFULNESS' },
  SAME_DAY_DELIVERY: operationTypes('Products/', 'FETCH_MESSAGE'),
  SIZE: actionTypes('Products/', 'UPDATE_SIZE'),
  SIZE_GUIDE: {
    FETCH_SIZE_GUIDE: 'Products/FETCH_SIZE_GUIDE',
    // The outcomes speak of a chart.
    FETCH_SIZE_GUIDE_SUCCESS: 'Products/FETCH_SIZE_CHART_GUIDE_SUCCESS',
    FETCH_SIZE_GUIDE_FAILURE: 'Products/FETCH_SIZE_CHART_GUIDE_FAILURE',
  },
  SVI: renamedTypes('FETCH', 'Products/FETCH_SVI_DATA'),
};
