import { AlgoliaService } from '#/features/search/AlgoliaService';
import type { SearchProduct } from '#/features/search/models/SearchProduct';
import { SearchUtils } from '#/features/search/SearchUtils';
import { NavigationUtils } from '#/links/NavigationUtils';
import { CMSProductRail } from '#/models/CMSProductRail';
import type { PotentialPromotion } from '#/models/PotentialPromotion';
import { ProductRecommendations } from '#/models/ProductRecommendations';
import { ObjectMapper } from '#/utils/ObjectMapper';

/** From a promotion to a rail of its products. */
export const PreCheckoutUtils = {
  async getPromotionalDataFromAlgolia(title: string) {
    if (!title) return undefined;
    const criteria = NavigationUtils.getSearchParameters(SearchUtils.searchPromotionUrl(title));
    return AlgoliaService.getBundleSearchResults({ ...criteria, pageSize: 12 });
  },

  convertPromotionsToRecommendations: (promotion: PotentialPromotion, products: readonly SearchProduct[]) =>
    new ProductRecommendations({
      title: promotion.couldFireMessages[0] ?? '',
      products: products.map(({ cmsProductRail }) =>
        ObjectMapper.deserialize(CMSProductRail, cmsProductRail),
      ),
    }),
};
