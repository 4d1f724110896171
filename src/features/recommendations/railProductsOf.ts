import { CMSProductRail } from '#/models/CMSProductRail';
import { ObjectMapper } from '#/utils/ObjectMapper';

/** Either service's products as rails show them. */
export const railProductsOf = (items: readonly { readonly cmsProductRail: object }[]): CMSProductRail[] =>
  items.map((item) => ObjectMapper.deserialize(CMSProductRail, item.cmsProductRail));
