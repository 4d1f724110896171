import { CommonActionTypes } from '#/events/CommonActions';
import { ProductDetail } from '#/models/ProductDetail';
import { type JsonRecord, ObjectMapper } from '#/utils/ObjectMapper';
import { present } from '#/utils/present';
import { StringUtils } from '#/utils/StringUtils';
import { chooseVariant, editProduct } from '../editProduct';
import { slice } from '../slice';
import {
  ProductActions as A,
  getSameDayDeliveryMessage,
  getSameDayDeliveryMessageFailure,
  getSameDayDeliveryMessageSuccess,
  type StockLevel,
} from './ProductActions';
import { initialProductState as initial, type ProductState } from './ProductState';

const { starts, ends, clears, keeps, stores, on, operation, reducer } = slice(initial);

// What belongs to a product that is no longer there changes nothing.

/** What each colour has of its own and its shoppers read off the product. */
const offerOf = ({
  price,
  basePrice,
  potentialPromotions,
  loyaltyPoints,
  badges,
  ...variant
}: JsonRecord) => ({
  ...{ price, basePrice, potentialPromotions, loyaltyPoints, badges },
  emiData: variant.emiData,
  tabbyEmiData: variant.tabbyEmiData,
  stockWarehouseDetails: variant.stockWarehouseDetails,
});

function changeColour(state: ProductState, variant: JsonRecord): ProductState {
  if (!state.product) return state;
  // Only the product itself says how its live stock is asked for.
  const { atpEnable, endPointURL, distributionGroup, accessToken } = state.product;
  return {
    ...ends('selectedVariant')(state),
    selectedVariant: { ...variant, atpEnable, endPointURL, distributionGroup, accessToken },
    product: {
      ...editProduct(state.product, chooseVariant(variant.colorVariantCode)),
      ...offerOf(variant),
    },
  };
}

type Stocked = Pick<ProductDetail, 'code' | 'stock'>;

/** Each line counts for the first item of its id in every place. */
function applyStock(state: ProductState, levels: readonly StockLevel[]): ProductState {
  if (!state.product || !state.selectedVariant) return state;
  const product = ObjectMapper.deserialize(ProductDetail, state.product);
  const selected = ObjectMapper.deserialize(ProductDetail, state.selectedVariant);
  const places: readonly (readonly Stocked[])[] = [[selected], product.variants, selected.variants];
  for (const { itemId, stockLevel } of levels) {
    const isItem = ({ code }: Stocked) => StringUtils.removeBrandNameFromId(code) === itemId;
    const holdsId = ({ code }: Stocked) => code.includes(itemId);
    // One item's id can be a part of another's.
    const matches = places.flat().some(isItem) ? isItem : holdsId;
    for (const items of places) {
      const item = items.find(matches);
      if (item) item.stock.stockLevel = stockLevel;
    }
  }
  // A warehouse may count the sizes alone: their colour is there while one of them is.
  if (selected.hasSizeVariants) {
    const inSizes = selected.variants.reduce((sum, { stock }) => sum + stock.stockLevel, 0);
    const colour = product.hasSizeVariants ? undefined : product.selectedVariant;
    for (const { stock } of present([selected, colour])) stock.stockLevel ||= inSizes;
  }
  return {
    ...ends('stockData')(state),
    product: ObjectMapper.serialize(product),
    selectedVariant: ObjectMapper.serialize(selected),
  };
}

export const productDetailReducer = reducer([
  on(A.getProductDetailData, ({ reviews, loaders }, { code, owner }) => ({
    ...initial,
    opening: { code, owner },
    reviews,
    // The last product's requests are dropped and would never end their flags.
    loaders: { ...initial.loaders, modularProduct: loaders.modularProduct },
  })),
  on(A.getProductDetailSuccess, ends('product'), (state, records) => ({ ...state, ...records })),
  on(A.getProductDetailFailure, ends('product'), keeps('product')),
  on(A.updateProduct, (state, { product }) => ({ ...state, product })),
  on(CommonActionTypes.RESET_PRODUCT_STATE, ({ reviews }) => ({ ...initial, reviews })),

  on(A.setDefaultVariant, (state, { variantType, variants }) =>
    state.selectedVariant
      ? { ...state, selectedVariant: { ...state.selectedVariant, variantType, variants } }
      : state,
  ),
  on(A.getVariantDetails, starts('selectedVariant')),
  on(A.getVariantDetailsSuccess, changeColour),
  on(A.getVariantDetailsFailure, ends('selectedVariant'), keeps('selectedVariant')),
  on(A.updateSize, (state, code) =>
    state.selectedVariant
      ? { ...state, selectedVariant: editProduct(state.selectedVariant, chooseVariant(code)) }
      : state,
  ),

  on(A.getSizeGuide, starts('sizeGuide')),
  on(A.getSizeGuideSuccess, ends('sizeGuide'), stores('sizeGuide')),
  on(A.getSizeGuideFailure, ends('sizeGuide'), keeps('sizeGuide')),

  operation(
    'modularProduct',
    A.getModularLookProductsForPDP,
    A.getModularLookProductsForPDPSuccess,
    A.getModularLookProductsForPDPFailure,
    stores('modularProduct'),
  ),
  operation(
    'sameDayDelivery',
    getSameDayDeliveryMessage,
    getSameDayDeliveryMessageSuccess,
    getSameDayDeliveryMessageFailure,
    stores('sameDayDelivery'),
  ),
  on(A.getStockData, starts('stockData'), clears('stockData')),
  on(A.getStockDataSuccess, applyStock),
  on(A.getStockDataFailure, ends('stockData'), keeps('stockData')),

  on([A.didFindProductReviewUseful, A.didNotFindProductReviewUseful], (state, { id, isUseful }) => {
    const others = (ids: readonly string[]) => ids.filter((other) => other !== id);
    const useful = others(state.reviews.useful);
    const notUseful = others(state.reviews.notUseful);
    (isUseful ? useful : notUseful).push(id);
    return { ...state, reviews: { useful, notUseful } };
  }),
  on(A.updateBestSellerStatus, stores('bestSeller')),
]);
