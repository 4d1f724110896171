/*
 * Loads what the shopper needs after pressing a product on a rail: first the product, then the
 * details of a variant. A loaded product becomes the selected item, gets a default colour if it
 * has one, and then the caller is told. The variant requests are bound to the type of the product
 * request through `latestUntil`, so the two listeners have to keep naming the same action.
 */
import { AlertHelper } from '#/alerts/AlertHelper';
import { HybrisUtils } from '#/api/HybrisUtils';
import { logger } from '#/utils/logger';
import { ProductActions } from '../product/ProductActions';
import { ProductService } from '../product/ProductService';
import { latest, latestUntil, request, run, tell, type Work } from '../workflow';
import { logs } from './engineCalls';
import { RecommendationActions as A } from './RecommendationActions';

const loadVariant = request(
  ProductService.getVariantDetail,
  (variant) => [A.getVariantDetailsSuccess(variant)],
  ({ message }) => [ProductActions.getVariantDetailsFailure(message)],
);

export function* getVariantDetailsForRecItem(code: string): Work {
  // An empty code never reaches the service. The function logs it and reports a product failure
  // itself.
  if (code) return yield* loadVariant(code);
  logger.info('No Payload - Get Variant Details');
  yield* run([ProductActions.getProductDetailFailure(HybrisUtils.apiErrorMessage(''))]);
}

/** A rail's product on its way to the basket. The one pressed last is the one whose sheet opens. */
export const pickedProductWorkflow = [
  latest(
    A.getRecProductVariantDetails,
    request(
      ({ code }) => ProductService.getProductAlone(code),
      (product, { callBack }) => {
        // Of a product without colours the chosen variant is a size.
        const colour = !product.hasSizeVariants && product.selectedVariant;
        // The callback stands last because whoever it reaches may read the selected item and its
        // colour, which the two actions before it set. A product with sizes, or without a selected
        // variant, sends no default colour.
        return [
          A.updateRecommendationSelectedItem(product, product),
          ...(colour ? [A.setDefaultVariant(colour)] : []),
          tell(callBack),
        ];
      },
      (error, { onFailed }) => [
        logs('Failed to get the product Details', error),
        tell(onFailed),
        () => AlertHelper.error({ title: error.message }),
      ],
    ),
  ),
  latestUntil(A.getRecProductVariantDetails.type)(A.getVariantDetails, getVariantDetailsForRecItem),
];
