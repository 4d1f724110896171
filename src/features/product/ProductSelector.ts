import { ProductDetail } from '#/models/ProductDetail';
import { SizeGuide } from '#/models/SizeGuide';
import { selectModel } from '../modelSelector';
import { ModularProducts } from './models/ModularProducts';
import { SameDayDeliveryModel } from './models/SameDayDeliveryModel';
import type { ProductRequest } from './ProductActions';
import type { ProductState } from './ProductState';

/** The codes of a colour and of its chosen size. */
export type CodesOnShow = Partial<Pick<ProductRequest, 'code' | 'size'>>;

interface WithProduct {
  readonly product: ProductState;
}

const loading = (key: keyof ProductState['loaders']) => (state: WithProduct) => state.product.loaders[key];
const error = (key: keyof ProductState['error']) => (state: WithProduct) => state.product.error[key];

/** Reads the `product` slice. Screens take the models through `useModel`. */
export const ProductSelector = {
  getProductData: selectModel(ProductDetail, (state: WithProduct) => state.product.product),
  getOpening: (state: WithProduct) => state.product.opening,
  /** What brings the product back as it is on show: the chosen colour, or what was last asked for, and the size. */
  getCodesOnShow(state: WithProduct): CodesOnShow {
    const { opening } = state.product;
    const shown = ProductSelector.getSelectedVariant(state);
    const isAsOpened = shown?.code === ProductSelector.getProductData(state)?.code;
    // Opened in one size, as from the basket, it would come back in it after another was chosen.
    const isOpenedInSize = shown?.variants.some(({ code }) => code === opening?.code);
    const colour = shown?.colorVariantCode || shown?.code;
    return { code: isAsOpened && !isOpenedInSize ? opening?.code : colour, size: shown?.sizeCode };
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
