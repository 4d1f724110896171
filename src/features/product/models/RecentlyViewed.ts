import { CMSProductRail } from '#/models/CMSProductRail';
import { many, model, number, required } from '#/utils/model';

/** One page of the products that the shopper has looked at. */
export class RecentlyViewed extends model('RecentlyViewed', {
  currentPage: required(number('currentPage')),
  totalPageCount: required(number('totalPageCount')),
  totalProductCount: required(number('totalProductCount')),
  products: required(many(() => CMSProductRail, 'products')),
}) {}
