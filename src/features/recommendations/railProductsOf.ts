import { CMSProductRail } from '#/models/CMSProductRail';
import { MappingError, ObjectMapper } from '#/utils/ObjectMapper';
import { readEach } from '#/utils/readEach';

/** Either service's products as rails show them. One without a code could not be opened. */
export const railProductsOf = (items: readonly { readonly cmsProductRail: object }[]): CMSProductRail[] =>
  readEach(items, ({ cmsProductRail }) => {
    const product = ObjectMapper.deserialize(CMSProductRail, cmsProductRail);
    if (!product.code) throw new MappingError(`The recommended product "${product.name}" has no code`);
    return product;
  });
