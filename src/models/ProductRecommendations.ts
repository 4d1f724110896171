import { many, model, number, required, settable, text } from '#/utils/model';
import { CMSProductRail } from './CMSProductRail';

/** A rail of products; its ids tell the experience service where it came from. */
export class ProductRecommendations extends model('ProductRecommendations', {
  title: settable(text('title')),
  template: settable(text('template')),
  products: settable(required(many(() => CMSProductRail, 'products'))),
  actionId: settable(required(number('actionId', -1))),
  experienceId: settable(required(number('experienceId', -1))),
}) {}
