import { ProductDetail } from '#/models/ProductDetail';
import { SizeGuide } from '#/models/SizeGuide';
import { selectModel } from '../modelSelector';
import { ModularProducts } from './models/ModularProducts';
import { SameDayDeliveryModel } from './models/SameDayDeliveryModel';
import type { ProductState } from './ProductState';

interface WithProduct {
  readonly product: ProductState;
}

const loading = (key: keyof ProductState['loaders']) => (state: WithProduct) => state.product.loaders[key];
const error = (key: keyof ProductState['error']) => (state: WithProduct) => state.product.error[key];

/** Reads the `product` slice. Screens take the models through `useModel`. */
export const ProductSelector = {
  getProductData: selectModel(ProductDetail, (state: WithProduct) => state.product.product),
  getOpening: (state: WithProduct) => state.product.opening,
  /** What brings the product back as it is on show, in the chosen size. */
  getCodeOnShow: (state: WithProduct): string | undefined =>
    ProductSelector.getSelectedVariant(state)?.sizeCode || ProductSelector.getColourOnShow(state),
  /** The same without a size: the code of the chosen colour, or the one last asked for. */
  getColourOnShow(state: WithProduct): string | undefined {
    const { opening } = state.product;
    const shown = ProductSelector.getSelectedVariant(state);
    const isAsOpened = shown?.code === ProductSelector.getProductData(state)?.code;
    const isOpenedInSize = shown?.variants.some(({ code }) => code === opening?.code);
    return isAsOpened && !isOpenedInSize ? opening?.code : shown?.colorVariantCode || shown?.code;
  },
  getProductLoading: loading('product'),
  getProductError: error('product'),

  getSelectedVariant: selectModel(ProductDetail, (state: WithProduct) => state.product.selectedVariant),
  getVariantLoading: loading('selectedVariant'),
  currentVariantCode: (state: WithProduct) => state.product.selectedVariant?.code as string | undefined,
  /** As the backend sends them. */
  getExtendedProductReferences: (state: WithProduct) =>
    state.product.selectedVariant?.extendedProductsReferences as readonly object[] | undefined,

  getModularData: selectModel(
    ModularProducts,
    (state: WithProduct) => state.product.modularProduct?.modularProduct,
  ),
  getSameDayDeliveryData: selectModel(
    SameDayDeliveryModel,
    (state: WithProduct) => state.product.sameDayDelivery,
  ),
  getSizeGuide: selectModel(SizeGuide, (state: WithProduct) => state.product.sizeGuide),
  getSviLoading: loading('stockData'),
  getSviError: error('stockData'),

  getReviews: (state: WithProduct) => state.product.reviews,
  getBestSellerStatus: (state: WithProduct) => state.product.bestSeller.visible,
};
