import type { JsonRecord } from '#/utils/ObjectMapper';

/**
 * The product search, as far as content pages need it: filters "objectID:<code>" give records of
 * `CMSProductRail`. The search feature sets it; until then pages come without their product rails.
 */
export const ProductFinder: {
  getProductRailsResult?: (filters: readonly string[]) => Promise<readonly JsonRecord[]>;
} = {};
